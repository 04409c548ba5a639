import type { Bounty } from '../state/types';

/** Codes of `point_pool.type`, in rewards, balances and answers to points events. */
export const pointPoolTypes = {
  STAMP_CARD: 'SC',
  DIGITAL_WALLET: 'DW',
  GIFT_CARD: 'GC',
  GENERIC: 'GN',
  CHALLENGE: 'CL',
} as const;

const API_REDEMPTION = 7;

/** Promo-code and instant rewards have activation texts of their own. */
export const rewardTypes = { PROMO_CODE: 3, INSTANT: 5 } as const;

/** What availability says when there is no limit. */
const UNLIMITED = -1;

/** An empty bar looks broken, so even no points fill a sliver. */
const SLIVER = 0.0001;

export const isStampReward = (reward: Bounty) =>
  reward.point_pool?.type === pointPoolTypes.STAMP_CARD;

/** Whether the reward is redeemed by activating it on the member's account. */
export const isApiRedemption = (reward?: Bounty | null) => reward?.reward_type === API_REDEMPTION;

/** Whether the member can redeem or activate the reward now. */
export const isUsable = ({ is_redeemable, is_activateable }: Bounty) =>
  Boolean(is_redeemable || is_activateable);

/** The member's points or stamps that count for this reward. */
export const getCustomerRelationshipPoints = (reward: Bounty) => reward.cr_points ?? 0;

/** The share of the needed points; above 1 for a member who has more. */
export function getRewardProgress(reward: Bounty) {
  const points = getCustomerRelationshipPoints(reward);
  if (points === 0) return SLIVER;
  return reward.needed_points ? points / reward.needed_points : 1;
}

/** The picture of cards and rows. */
export const getRewardPreviewImage = ({ pictures, image }: Bounty) =>
  pictures?.find(({ type }) => type === 'preview')?.image || image;

/** How many more the member may redeem now; negative for unlimited. */
export function getAvailableQuantityForBounty(reward: Bounty): number {
  const available = reward.availability ?? UNLIMITED;
  const limit = reward.throttle?.redeem_limit;
  const count = reward.time_range_redeem_count;
  if (!Number.isInteger(limit) || !Number.isInteger(count)) return available;
  const left = limit! - count!;
  return available === UNLIMITED ? left : Math.min(available, left);
}
