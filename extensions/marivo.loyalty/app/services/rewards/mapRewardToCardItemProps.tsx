/*
 * Turns a reward or sweepstake record into the props of a card. The exported function picks one of
 * two mappers by the record's contest field; both use the same image lookup and progress
 * calculation, and both give guests a reduced card. For a sweepstake the subtitle is settled
 * first, because it decides whether the shop's name still has to go below it.
 */
import type { ReactNode } from 'react';
import { formatNumberWithLocale } from '~/extensions/marivo.pelnova/app/services/formatNumberWithLocale';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { type ImageProps, Text, View } from '~/platform/kit';
import fallbackImage from '../../assets/image-fallback.png';
import { ext } from '../../const';
import type { Bounty } from '../../state/types';
import {
  getCustomerRelationshipPoints,
  getRewardPreviewImage,
  getRewardProgress,
  isStampReward,
} from './rewardRecord';
import {
  getRewardRedeemAmountMessage,
  getRewardReedemableAmountMessage,
  getValidUntilText,
} from './rewardTexts';

export interface RewardCardItemProps {
  title: string;
  subtitle?: ReactNode;
  imageSource?: ImageProps['source'];
  progress?: number;
  showProgressBar: boolean;
  validUntil?: string;
  /** Only there for sweepstakes: a reward's card keeps what it has. */
  additionalContent?: ReactNode;
}

function getImageSource(record: Bounty): ImageProps['source'] {
  const uri = getRewardPreviewImage(record);
  return uri ? { uri } : fallbackImage;
}

function mapReward(
  reward: Bounty,
  isLoggedIn: boolean,
  showsShopName: boolean,
): RewardCardItemProps {
  const isRedeemable = reward.is_redeemable || reward.is_activateable;
  // Guests get no imageSource here, not even the fallback picture, whereas a sweepstake's card
  // keeps its picture for them.
  if (!isLoggedIn) {
    const shopName = showsShopName ? reward.shop?.name : '';
    return {
      title: reward.name,
      subtitle: isRedeemable ? '' : (shopName ?? ''),
      showProgressBar: false,
    };
  }
  // A missing price counts as 0, so a free reward shows neither an amount nor a bar, even with
  // show_progress_bar set.
  const costsPoints = (reward.needed_points ?? 0) > 0;
  const getAmount = isRedeemable ? getRewardReedemableAmountMessage : getRewardRedeemAmountMessage;
  return {
    title: reward.name,
    subtitle: costsPoints ? getAmount(reward) : '',
    imageSource: getImageSource(reward),
    progress: getRewardProgress(reward),
    showProgressBar: costsPoints && Boolean(reward.show_progress_bar),
    validUntil: getValidUntilText(reward),
  };
}

function getPointsKey(sweepstake: Bounty) {
  // The shop is asked about first, so a stamp sweepstake that belongs to a shop gets the shop's
  // text and not the one for stamps.
  if (sweepstake.shop) return 'redeemShopContestPointsText';
  return isStampReward(sweepstake) ? 'redeemContestStampsText' : 'redeemContestPointsText';
}

/** How far the member is from taking part. */
function PointsOfSweepstake({ sweepstake }: { sweepstake: Bounty }) {
  const count = getCustomerRelationshipPoints(sweepstake);
  return (
    <View styleName="horizontal h-end">
      <Text styleName="bold">
        {I18n.t(ext(`listBountiesView.${getPointsKey(sweepstake)}`), {
          count,
          amount: formatNumberWithLocale(count),
          shopName: sweepstake.shop?.name ?? '',
        })}
      </Text>
      <Text>{` / ${formatNumberWithLocale(sweepstake.needed_points)}`}</Text>
    </View>
  );
}

/**
 * The first match wins: taking part already, able to take part, points still short, then rank.
 * With needed_points at 50 in a point contest, 50 points give the text for participating, while 49
 * give the member's count followed by " / 50".
 */
function getSweepstakeSubtitle(sweepstake: Bounty): ReactNode {
  const { point_contest, show_ranking, cr_rank, ranks = 0, needed_points = 0 } = sweepstake;
  if (sweepstake.is_participating) return I18n.t(ext('youAreParticipating'));
  const hasPoints = point_contest && needed_points <= getCustomerRelationshipPoints(sweepstake);
  // A missing ranks counts as 0, so even rank 1 does not qualify then. With ranks at 10, rank 10
  // still does and rank 11 does not.
  const hasRank = show_ranking && typeof cr_rank === 'number' && cr_rank <= ranks;
  if (hasPoints || hasRank) return I18n.t(ext('listBountiesView.participateContestButtonText'));
  if (point_contest) return <PointsOfSweepstake sweepstake={sweepstake} />;
  return show_ranking ? I18n.t(ext('listBountiesView.ranking'), { rank: cr_rank }) : undefined;
}

function mapSweepstakeToCardItemProps(
  sweepstake: Bounty,
  isLoggedIn: boolean,
  showsShopName: boolean,
): RewardCardItemProps {
  const subtitle = isLoggedIn ? getSweepstakeSubtitle(sweepstake) : undefined;
  // A subtitle that is an element is PointsOfSweepstake, which already passes the shop's name to
  // its own text, so the name is not added again. Texts and undefined are no objects, so guests
  // still see the shop's name.
  const shopName = showsShopName && typeof subtitle !== 'object' ? sweepstake.shop?.name : '';
  return {
    title: sweepstake.name,
    subtitle,
    imageSource: getImageSource(sweepstake),
    progress: isLoggedIn ? getRewardProgress(sweepstake) : undefined,
    showProgressBar:
      isLoggedIn &&
      Boolean(sweepstake.show_progress_bar) &&
      !sweepstake.is_participating &&
      (sweepstake.needed_points ?? 0) > 0,
    additionalContent: shopName ? <Text style={{ marginTop: 5 }}>{shopName}</Text> : undefined,
  };
}

/** What the cards of the UI kit show of a reward or a sweepstake. */
export const mapRewardToCardItemProps = (
  record: Bounty,
  isLoggedIn: boolean,
  showsShopName = true,
): RewardCardItemProps =>
  (record.contest ? mapSweepstakeToCardItemProps : mapReward)(record, isLoggedIn, showsShopName);
