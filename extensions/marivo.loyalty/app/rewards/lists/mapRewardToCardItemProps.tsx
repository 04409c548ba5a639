/*
 * Turns a record into the props of a card, on one path for rewards and another for sweepstakes,
 * chosen by the contest flag. Guests get neither amounts nor progress on either path. The shop's
 * name is a guest's subtitle for a reward, but stands in additionalContent for a sweepstake.
 * Callers spread the result over props of their own, so it matters which keys are present and not
 * only what they hold.
 */
import type { ReactNode } from 'react';
import { formatNumberWithLocale } from '~/extensions/marivo.pelnova/app/services/format/formatNumberWithLocale';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { type ImageProps, Text, View } from '~/platform/kit';
import fallbackImage from '../../assets/image-fallback.png';
import { ext } from '../../const';
import type { Bounty } from '../../state/types';
import { getSweepstakeState } from '../../sweepstakes/sweepstake';
import { getRewardPreviewImage, getRewardProgress, isUsable } from '../rewardRecord';
import {
  getRewardRedeemAmountMessage,
  getRewardReedemableAmountMessage,
  getSweepstakeAmountText,
  getValidUntilText,
} from '../rewardTexts';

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

/**
 * The bundled picture is already a source, while an address has to be wrapped as a uri.
 */
function getImageSource(record: Bounty): ImageProps['source'] {
  const uri = getRewardPreviewImage(record);
  return uri ? { uri } : fallbackImage;
}

function mapReward(
  reward: Bounty,
  isLoggedIn: boolean,
  showsShopName: boolean,
): RewardCardItemProps {
  const isRedeemable = isUsable(reward);
  if (!isLoggedIn) {
    // A guest sees the shop's name only while the reward can't be had yet; without a shop the
    // subtitle is an empty string.
    const shopName = showsShopName ? reward.shop?.name : '';
    return {
      title: reward.name,
      subtitle: isRedeemable ? '' : (shopName ?? ''),
      showProgressBar: false,
    };
  }
  // A missing cost counts as 0. Such a reward has an empty subtitle and no bar, even if
  // show_progress_bar is set.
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

/** How far the member is from taking part. */
const PointsOfSweepstake = ({ sweepstake }: { sweepstake: Bounty }) => (
  <View styleName="horizontal h-end">
    <Text styleName="bold">{getSweepstakeAmountText(sweepstake)}</Text>
    <Text>{` / ${formatNumberWithLocale(sweepstake.needed_points)}`}</Text>
  </View>
);

/**
 * Only the 'points' state gives an element; the others give a text or undefined. The caller uses
 * this difference to decide about the shop's name.
 */
function getSweepstakeSubtitle(sweepstake: Bounty): ReactNode {
  switch (getSweepstakeState(sweepstake)) {
    case 'participating':
      return I18n.t(ext('youAreParticipating'));
    case 'open':
      return I18n.t(ext('listBountiesView.participateContestButtonText'));
    case 'points':
      return <PointsOfSweepstake sweepstake={sweepstake} />;
    case 'ranking':
      return I18n.t(ext('listBountiesView.ranking'), { rank: sweepstake.cr_rank });
    default:
      return undefined;
  }
}

function mapSweepstakeToCardItemProps(
  sweepstake: Bounty,
  isLoggedIn: boolean,
  showsShopName: boolean,
): RewardCardItemProps {
  const subtitle = isLoggedIn ? getSweepstakeSubtitle(sweepstake) : undefined;
  // An element as subtitle leaves no place for the shop's name. For guests the subtitle is
  // undefined, whose typeof isn't 'object', so they still see the name.
  const shopName = showsShopName && typeof subtitle !== 'object' ? sweepstake.shop?.name : '';
  // The bar needs a member who isn't taking part yet and a cost above 0. The additionalContent key
  // is there even when undefined, and so replaces a button that a card has set under the same name
  // before.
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
