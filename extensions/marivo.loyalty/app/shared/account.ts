import type { CustomerRelationship } from '~/extensions/marivo.auth/app/services/pointsAccount';
import type { OrderList } from '~/extensions/marivo.pelnova/app/services/requests/orderLists';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { fetchCustomerRelationship } from '../state/actions';
import { getCustomerRelationship } from '../state/selectors';
import { performReload } from './performReload';

/** The member's points account, which shows what has been credited. */
export const account: OrderList<CustomerRelationship> = {
  name: 'account',
  async load(dispatch, getState) {
    await dispatch(fetchCustomerRelationship());
    return getCustomerRelationship(getState());
  },
};

/**
 * For orders that only the balance tells of, which other events change as well: the member sees it
 * as it is now, and nothing is concluded from it.
 */
export const refreshBalance = () => async (dispatch: AppDispatch) => {
  await dispatch(performReload());
  return undefined;
};
