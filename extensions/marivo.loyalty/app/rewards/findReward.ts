import type { Bounty, BountyList } from '../state/types';

/** A reward or sweepstake of the member's reward list. */
export const findReward = (list?: BountyList | Bounty[], rewardId?: string): Bounty | undefined =>
  Object.values(list ?? {})
    .flat()
    .find((reward: Bounty) => String(reward?.id) === String(rewardId));
