import dayjs from 'dayjs';
import { getDateFormat } from '~/extensions/marivo.pelnova/app/services/format/dateFormat';
import { formatNumberWithLocale } from '~/extensions/marivo.pelnova/app/services/format/formatNumberWithLocale';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { ext } from '../const';
import type { Bounty } from '../state/types';
import { getCustomerRelationshipPoints, isStampReward, rewardTypes } from './rewardRecord';

export function getValidUntilText({ valid_until }: Bounty) {
  if (!valid_until) return '';
  const validUntil = dayjs(valid_until).format(getDateFormat().date);
  return I18n.t(ext('couponReward.validUntil'), { validUntil });
}

/** "Points", "Stamps", "ShopPoints" or "ShopStamps", as the names of the texts go. */
export const getAmountKind = (reward: Bounty) =>
  `${reward.shop ? 'Shop' : ''}${isStampReward(reward) ? 'Stamps' : 'Points'}`;

const AMOUNT_KEYS: Record<string, string> = {
  Points: 'BountyPointsText',
  Stamps: 'BountyStampsText',
  ShopPoints: 'ShopBountyPointsText',
  ShopStamps: 'ShopBountyStampsText',
};

const getText = (key: string, reward: Bounty, count: number): string =>
  I18n.t(ext(key), {
    count,
    amount: formatNumberWithLocale(count),
    shopName: reward.shop?.name ?? '',
  });

const getAmountText = (prefix: string, reward: Bounty, count: number) =>
  getText(`listBountiesView.${prefix}${AMOUNT_KEYS[getAmountKind(reward)]}`, reward, count);

/** The member's points or stamps for the reward. */
export const getCollectedAmountText = (reward: Bounty) =>
  getAmountText('redeem', reward, getCustomerRelationshipPoints(reward));

/** What the member has collected for a reward that is still to be earned. */
export function getRewardRedeemAmountMessage(reward: Bounty) {
  const text = getCollectedAmountText(reward);
  return getAmountKind(reward) === 'Points' ? `${text} / ${reward.needed_points ?? 0}` : text;
}

/** Keeps the figure of such a text from standing alone on the next line. */
export const keepFigure = (text: string) => text.replace(': ', ':\u00a0');

/** What a reward needs, in the words of the older rows. */
export function getRequiredAmountText(reward: Bounty) {
  const key = `required${isStampReward(reward) ? 'Stamps' : 'Points'}TextInShopBounty`;
  return getText(reward.shop ? `${key}WithShop` : key, reward, reward.needed_points ?? 0);
}

/** The member's points or stamps for a sweepstake. */
export function getSweepstakeAmountText(sweepstake: Bounty) {
  const kind = isStampReward(sweepstake) ? 'redeemContestStampsText' : 'redeemContestPointsText';
  const key = sweepstake.shop ? 'redeemShopContestPointsText' : kind;
  return getText(`listBountiesView.${key}`, sweepstake, getCustomerRelationshipPoints(sweepstake));
}

/** What a reward costs that the member can have now. */
export const getRewardReedemableAmountMessage = (reward: Bounty) =>
  getAmountText('redeemable', reward, reward.needed_points ?? 0);

const TIME_RANGES = ['day', 'week', 'month', 'year', 'always'];

/** How many are left in the time that the limit counts for. */
export function getTimeRangeTextForBounty({ throttle }: Bounty, count: number) {
  const range = throttle?.redeem_limit_time_range ?? '';
  const timeRange = TIME_RANGES.includes(range)
    ? I18n.t(ext(`redeemShippingRewardScreen.timeRange.${range}`))
    : '';
  return I18n.t(ext('redeemShippingRewardScreen.itemsLeft'), { count, timeRange });
}

function getActivationTexts({ reward_type }: Bounty) {
  if (reward_type === rewardTypes.PROMO_CODE) return 'bounty.promoCode';
  return reward_type === rewardTypes.INSTANT ? 'bounty.instant' : 'bounty.inShop';
}

export const getBountyActivateAlertTitle = (reward: Bounty): string =>
  reward.bounty_activate_alert_header ||
  I18n.t(ext(`${getActivationTexts(reward)}.activateAlertTitle`));
export const getBountyActivateAlertText = (reward: Bounty): string =>
  reward.bounty_activate_alert_text ||
  I18n.t(ext(`${getActivationTexts(reward)}.activateAlertText`));
export const getBountyRedeemAlertTitle = (reward: Bounty): string =>
  reward.bounty_redeem_alert_header || I18n.t(ext('bounty.inShop.redeemAlertTitle'));
export const getBountyRedeemAlertText = (reward: Bounty): string =>
  reward.bounty_redeem_alert_text || I18n.t(ext('bounty.inShop.redeemAlertText'));

/** Markup. */
export const getBountyRedeemDescription = (reward: Bounty): string =>
  reward.redeem_description || I18n.t(ext('bounty.inShop.redeemDescription'));
