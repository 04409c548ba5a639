import type { Bounty } from '../../state/types';
import { getCustomerRelationshipPoints } from '../rewardRecord';

const isUsed = ({ single_use, redeem_count = 0 }: Bounty) => single_use && redeem_count > 0;

const getReach = (reward: Bounty) =>
  reward.is_redeemable || !reward.needed_points
    ? Number.POSITIVE_INFINITY
    : getCustomerRelationshipPoints(reward) / reward.needed_points;

/** First what the member can have, then what is nearest; without what can't be had again. */
export const sortBountiesByReachability = (rewards: Bounty[]) =>
  rewards
    .filter((reward) => !isUsed(reward))
    .sort((a, b) => {
      const [reachA, reachB] = [getReach(a), getReach(b)];
      return reachA === reachB ? 0 : reachB - reachA;
    });
