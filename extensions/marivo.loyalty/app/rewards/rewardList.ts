import type { OrderList } from '~/extensions/marivo.pelnova/app/services/requests/orderLists';
import { fetchBounties } from '../state/actions';
import { getBounties } from '../state/selectors';
import type { Bounty, BountyList } from '../state/types';

/** Tells how often the member has redeemed each reward. */
export const rewardList: OrderList<BountyList | Bounty[]> = {
  name: 'rewards',
  async load(dispatch, getState) {
    await dispatch(fetchBounties());
    return getBounties(getState());
  },
};
