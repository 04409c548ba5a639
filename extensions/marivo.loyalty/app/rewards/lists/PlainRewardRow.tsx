/*
 * Draws one reward as a column with its name, an optional progress bar, the required amount and
 * the required status, followed by an icon when it can be had. The bar and the icon are for
 * logged-in members only, while the name and the texts are there for guests too. What the member
 * has reached comes from getProgress and isUsable, so the row only decides what to show.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Caption, ProgressBar, SoftHyphens, Subtitle, View } from '~/platform/kit';
import { ext } from '../../const';
import { isUsable } from '../rewardRecord';
import { getRequiredAmountText, keepFigure } from '../rewardTexts';
import { getProgress, UsableIcon } from './RowParts';
import type { RewardRowProps } from './types';

const bar = { marginVertical: 7 };

/** The older row of a reward: what it needs, and a mark when the member can have it. */
export const PlainRewardRow = ({ bounty, isLoggedIn, style }: RewardRowProps) => (
  <>
    <View styleName="vertical space-between">
      <Subtitle>
        <SoftHyphens>{bounty.name ?? ''}</SoftHyphens>
      </Subtitle>
      {isLoggedIn && bounty.show_progress_bar ? (
        <View style={bar}>
          <ProgressBar
            progress={getProgress(bounty, isLoggedIn)}
            width={150}
            height={4}
            borderRadius={2}
            color={style.featuredColor}
          />
        </View>
      ) : null}
      <Caption>{keepFigure(getRequiredAmountText(bounty))}</Caption>
      {bounty.required_status?.name ? (
        <Caption>
          {I18n.t(ext('listBountiesView.bountyStatusRequirementText'), {
            statusName: bounty.required_status.name,
          })}
        </Caption>
      ) : null}
    </View>
    {isLoggedIn && isUsable(bounty) ? <UsableIcon color={style.featuredColor} /> : null}
  </>
);
