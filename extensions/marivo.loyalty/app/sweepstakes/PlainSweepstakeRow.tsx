/*
 * Draws a sweepstake as a simple row with its name, one line on the member's state and an icon.
 * Both the line and the icon need a logged-in member; the icon also needs a sweepstake that is
 * entered already or can be entered.
 */
import { formatNumberWithLocale } from '~/extensions/marivo.pelnova/app/services/format/formatNumberWithLocale';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Caption, SoftHyphens, Subtitle, View } from '~/platform/kit';
import { ext } from '../const';
import { UsableIcon } from '../rewards/lists/RowParts';
import type { RewardRowProps } from '../rewards/lists/types';
import type { Bounty } from '../state/types';
import { canEnterSweepstake } from './sweepstake';

/**
 * The first match wins: taking part hides the points, and a points contest hides the ranking.
 * Missing needed_points count as 0. The text gets count as a number and amount as the same number
 * formatted for reading.
 */
function getStateText(bounty: Bounty): string | undefined {
  if (bounty.is_participating) return I18n.t(ext('youAreParticipating'));
  if (bounty.point_contest) {
    const count = bounty.needed_points ?? 0;
    return I18n.t(ext('listBountiesView.contestsRequiredPointsText'), {
      count,
      amount: formatNumberWithLocale(count),
    });
  }
  // Tests for a number, so that a rank of 0 isn't mistaken for a missing one.
  return bounty.show_ranking && typeof bounty.cr_rank === 'number'
    ? I18n.t(ext('listBountiesView.ranking'), { rank: bounty.cr_rank })
    : undefined;
}

/** The older row of a sweepstake. */
export const PlainSweepstakeRow = ({ bounty, isLoggedIn, style }: RewardRowProps) => (
  <>
    <View styleName="vertical space-evenly">
      <Subtitle>
        <SoftHyphens>{bounty.name ?? ''}</SoftHyphens>
      </Subtitle>
      {isLoggedIn ? <Caption>{getStateText(bounty)}</Caption> : null}
    </View>
    {isLoggedIn && (bounty.is_participating || canEnterSweepstake(bounty)) ? (
      <UsableIcon color={style.featuredColor} />
    ) : null}
  </>
);
