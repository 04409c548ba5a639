import { getCustomerRelationshipPoints } from '../rewards/rewardRecord';
import type { Bounty } from '../state/types';

const hasPoints = (sweepstake: Bounty) =>
  (sweepstake.needed_points ?? 0) <= getCustomerRelationshipPoints(sweepstake);

const isWithinRanks = ({ cr_rank: rank, ranks }: Bounty) =>
  typeof rank === 'number' && typeof ranks === 'number' && rank <= ranks;

/** Whether the member has the points or the rank that it takes. */
export const canEnterSweepstake = (sweepstake: Bounty) =>
  Boolean(
    (sweepstake.point_contest && hasPoints(sweepstake)) ||
      (sweepstake.show_ranking && isWithinRanks(sweepstake)),
  );

/** What a row tells the member of a sweepstake; "points" and "ranking" are still to be reached. */
export function getSweepstakeState(sweepstake: Bounty) {
  if (sweepstake.is_participating) return 'participating';
  if (canEnterSweepstake(sweepstake)) return 'open';
  if (sweepstake.point_contest) return 'points';
  const hasRank = sweepstake.show_ranking && typeof sweepstake.cr_rank === 'number';
  return hasRank ? 'ranking' : 'none';
}
