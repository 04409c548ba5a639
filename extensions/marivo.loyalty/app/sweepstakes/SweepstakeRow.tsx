/*
 * Draws one list entry for a sweepstake: title, shop name, the member's standing and a progress
 * bar. The state from getSweepstakeState picks what Participation shows, while the progress
 * decides the layout and fills the bar. Standing and bar need a logged-in member; title and shop
 * name do not.
 */
import { formatNumberWithLocale } from '~/extensions/marivo.pelnova/app/services/format/formatNumberWithLocale';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Caption, hasLargeText, SoftHyphens, Subtitle, Text, View } from '~/platform/kit';
import { ext } from '../const';
import { ActionLink, getProgress, RowProgressBar } from '../rewards/lists/RowParts';
import type { RewardRowProps } from '../rewards/lists/types';
import { getSweepstakeAmountText } from '../rewards/rewardTexts';
import { getSweepstakeState } from './sweepstake';

/** What the member can do stands beside the title, or below it where the title would have no room. */
const BESIDE_TITLE = { flexWrap: 'wrap', justifyContent: 'flex-end' };
/**
 * The title asks for a width of 110 and grows into what is left. If the standing does not fit next
 * to that, the wrapping container moves it to the next line.
 */
const TITLE = { flexGrow: 1, flexShrink: 1, flexBasis: 110, marginRight: 8 };

/** What the member can do now, or how far they have come. */
function Participation({ bounty, style }: RewardRowProps) {
  switch (getSweepstakeState(bounty)) {
    case 'participating':
      return <Text styleName="h-end">{I18n.t(ext('youAreParticipating'))}</Text>;
    case 'open':
      return (
        <View styleName="horizontal h-end sm-gutter-vertical">
          <ActionLink style={style}>
            {I18n.t(ext('listBountiesView.participateContestButtonText'))}
          </ActionLink>
        </View>
      );
    case 'points':
      return (
        <Text styleName="h-end">
          <Text styleName="bold">{getSweepstakeAmountText(bounty)}</Text>
          {`/${formatNumberWithLocale(bounty.needed_points)}`}
        </Text>
      );
    // This state is given only when cr_rank is a number, so the text has a rank to fill in.
    case 'ranking':
      return (
        <Subtitle>{I18n.t(ext('listBountiesView.ranking'), { rank: bounty.cr_rank })}</Subtitle>
      );
    default:
      return null;
  }
}

/** A sweepstake and the member's part in it. */
export function SweepstakeRow(props: RewardRowProps) {
  const { bounty, isLoggedIn, showBountyShopInList, style } = props;
  const progress = getProgress(bounty, isLoggedIn);
  // Below a progress of 1 the parts are stacked, and large text stacks them at any progress.
  const isBeside = progress >= 1 && !hasLargeText();
  // A missing needed_points counts as 0 and hides the bar, as there is no goal to measure against.
  const hasBar =
    bounty.show_progress_bar &&
    isLoggedIn &&
    !bounty.is_participating &&
    (bounty.needed_points ?? 0) > 0;
  // The shop name gives way when the points amount is shown.
  const showsAmount = isLoggedIn && getSweepstakeState(bounty) === 'points';
  return (
    <View styleName={`vertical ${hasBar ? 'space-between' : 'v-center'}`}>
      <View
        styleName={isBeside ? 'horizontal v-center' : 'vertical'}
        style={isBeside && BESIDE_TITLE}
      >
        <View style={isBeside && TITLE}>
          <Subtitle numberOfLines={3} style={style.titleStyle}>
            <SoftHyphens>{bounty.name ?? ''}</SoftHyphens>
          </Subtitle>
          {showBountyShopInList && bounty.shop?.name && !showsAmount ? (
            <Caption>{bounty.shop.name}</Caption>
          ) : null}
        </View>
        {isLoggedIn ? <Participation {...props} /> : null}
      </View>
      {hasBar ? <RowProgressBar progress={progress} style={style} /> : null}
    </View>
  );
}
