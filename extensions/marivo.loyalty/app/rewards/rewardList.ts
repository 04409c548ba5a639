import { getName } from '~/extensions/marivo.pelnova/app/services/requests/openOrders';
import type { OrderList } from '~/extensions/marivo.pelnova/app/services/requests/orderLists';
import { fetchBounties } from '../state/actions';
import { getBounties } from '../state/selectors';
import type { Bounty, BountyList } from '../state/types';

/** How often the member has redeemed the reward; not every backend tells. */
export const countRedemptions = (reward?: Bounty) =>
  reward?.redeem_count ?? reward?.time_range_redeem_count;

/** The same after the last one of this run of the app, by member and reward; null: nobody knows. */
const counts = new Map<string, number | null>();

const getKey = ({ id }: Bounty) => getName({ key: String(id) });

/** `before` is how often the reward had been redeemed until then. */
export function noteRedemption(reward: Bounty, before: number | null, quantity = 1) {
  // Of several at once, backends count each, or the order.
  const isKnown = before !== null && quantity === 1;
  counts.set(getKey(reward), isKnown ? before + 1 : null);
}

/** A list from before a redemption would let that one pass for the next. */
function withOwnRedemptions(reward: Bounty): Bounty | [] {
  const listed = countRedemptions(reward);
  const noted = counts.get(getKey(reward));
  if (noted === null) return [];
  if (listed === undefined || noted === undefined) return reward;
  return { ...reward, redeem_count: Math.max(listed, noted) };
}

/** Tells how often the member has redeemed each reward. */
export const rewardList: OrderList<BountyList | Bounty[]> = {
  name: 'rewards',
  async load(dispatch, getState) {
    await dispatch(fetchBounties());
    return getBounties(getState());
  },
  getLast: (state) => Object.values(getBounties(state)).flat().flatMap(withOwnRedemptions),
};
