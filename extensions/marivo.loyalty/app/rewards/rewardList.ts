import { getName } from '~/extensions/marivo.pelnova/app/services/requests/openOrders';
import type { OrderList } from '~/extensions/marivo.pelnova/app/services/requests/orderLists';
import { fetchBounties } from '../state/actions';
import { getBounties } from '../state/selectors';
import type { Bounty, BountyList } from '../state/types';

/** How often the member has redeemed the reward; not every backend tells. */
export const countRedemptions = (reward?: Bounty) =>
  reward?.redeem_count ?? reward?.time_range_redeem_count;

/** The same after the redemptions of this run of the app, by member and reward. */
const counts = new Map<string, number>();

const getKey = ({ id }: Bounty) => getName({ key: String(id) });

export const noteRedemptions = (reward: Bounty, count: number) => counts.set(getKey(reward), count);

/** A list from before a redemption would let that one pass for the next. */
function withOwnRedemptions(reward: Bounty): Bounty {
  const listed = countRedemptions(reward);
  const noted = counts.get(getKey(reward));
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
  getLast: (state) => Object.values(getBounties(state)).flat().map(withOwnRedemptions),
};
