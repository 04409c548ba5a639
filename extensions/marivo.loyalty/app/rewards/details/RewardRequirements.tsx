/*
 * Lists requirements under a caption, each with a picture of its state. Whether one is fulfilled
 * has been worked out by the caller; here it only selects the picture, its opacity and the label
 * for screen readers, to whom the picture alone would say nothing. An empty list still leaves the
 * caption.
 */
import { Fragment } from 'react';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { connectStyle, Divider, Image, Row, type Style, Subtitle } from '~/platform/kit';
import UNFULFILLED from '../../assets/checkbox-off.png';
import FULFILLED from '../../assets/success.png';
import { ext } from '../../const';
import { SectionCaption } from '../../shared/SectionCaption';
import type { Requirement } from './requirements';

interface Props {
  /**
   * Titles serve as React keys, so two requirements of one list must not share a title.
   */
  requirements: Requirement[];
  title?: string;
  style: Style;
}

/** What a reward or sweepstake asks of the member, each line with its state. */
function RewardRequirementsView({ requirements, title, style }: Props) {
  // Both states get the same tint; the picture and the opacity of 1 or 0.3 tell them apart.
  const tintColor = style.fullfilledRequirementIconStyle?.color;
  return (
    <>
      <SectionCaption>
        {title || I18n.t(ext('bountyDetailsScreen.requirementsCaption'))}
      </SectionCaption>
      {requirements.map((requirement, index) => (
        <Fragment key={requirement.title}>
          {index > 0 && <Divider styleName="line" />}
          <Row styleName="small">
            <Subtitle style={style.subtitleStyle}>{requirement.title}</Subtitle>
            <Image
              accessible
              accessibilityLabel={getStateName(requirement)}
              source={requirement.fulfilled ? FULFILLED : UNFULFILLED}
              style={{ ...ICON, tintColor, opacity: requirement.fulfilled ? 1 : 0.3 }}
            />
          </Row>
        </Fragment>
      ))}
    </>
  );
}

/**
 * Like ICON, this constant stands below the component that uses it. That works because the
 * component runs only after the whole module has been evaluated.
 */
const getStateName = ({ fulfilled }: Requirement) =>
  fulfilled
    ? I18n.t(ext('bountyDetailsScreen.requirementFulfilled'))
    : I18n.t(ext('bountyDetailsScreen.requirementUnfulfilled'));

const ICON = { width: 24, height: 24 };

/**
 * Connected under the name of the screen, so the styles read here, such as subtitleStyle, belong
 * to BountyDetailsScreen in the theme.
 */
export const RewardRequirements = connectStyle(ext('BountyDetailsScreen'))(RewardRequirementsView);
