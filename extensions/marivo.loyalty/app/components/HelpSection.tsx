/*
 * Shows the client's explanation of how points are earned, read from the loyalty settings in the
 * store. Header and footer are markup and go through the HTML component, while the lines between
 * them are plain text in two columns. Parts that are not configured are left out, so without any
 * help settings only the caption remains.
 */
import { Fragment } from 'react';
import { useSelector } from 'react-redux';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Caption, connectStyle, Divider, type Style, Text, View } from '~/platform/kit';
import { ext } from '../const';

interface HelpLine {
  id?: string | number;
  points: string | number;
  description: string;
}

interface Props {
  testID?: string;
  style: Style;
}

/**
 * Every row uses the same shares, 5 to 8, so the columns line up across rows without a table.
 */
const POINTS = { flex: 5 };
const DESCRIPTION = { flex: 8 };

function HelpSectionView({ testID = 'helpSection', style }: Props) {
  const help = useSelector((state) => getPelnaSettings(state, 'loyalty')?.help_section_json);
  // The fallback object lets the defaults below take effect when there is no help at all.
  const { header = '', lines = [], footer = '' } = help ?? {};
  // Tells the last line from the others: with the ids 1, 2 and 3, dividers follow 1 and 2. An
  // empty list gives undefined.
  const lastId = lines.at(-1)?.id;
  return (
    <View testID={testID} style={style.wrapper}>
      <View style={style.container}>
        <Caption style={style.title}>{I18n.t(ext('pointsDescriptionTitle'))}</Caption>
        {header ? (
          <View style={style.headerWrapper}>
            <PelnaHtml html={header} />
          </View>
        ) : null}
        {lines.map(({ id, points, description }: HelpLine, index: number) => (
          <Fragment key={id ?? index}>
            <View styleName="horizontal md-gutter">
              <Text styleName="bold" style={POINTS}>
                {points}
              </Text>
              <Text style={DESCRIPTION}>{description}</Text>
            </View>
            {id !== lastId ? <Divider styleName="line" /> : null}
          </Fragment>
        ))}
        {footer ? (
          <View style={style.footerWrapper}>
            <PelnaHtml html={footer} />
          </View>
        ) : null}
      </View>
    </View>
  );
}

/** How the member earns points, as the client explains it. */
export const HelpSection = connectStyle(ext('HelpSection'))(HelpSectionView);
