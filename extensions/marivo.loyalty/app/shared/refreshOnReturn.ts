import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { expire, isInitialized, sameContent } from '~/platform/resource-store';
import { SHOP_CUSTOMER_RELATIONSHIP_SCHEMA } from '../schemas';
import { fetchBounties, fetchCustomerRelationship } from '../state/actions';
import { getBounties, getCustomerRelationship } from '../state/selectors';
import { expirePointsData } from './pointsData';

/**
 * For the member's return to the app. Lists that come page by page keep their place, unless the
 * points have changed meanwhile.
 */
export const refreshOnReturn = () => async (dispatch: AppDispatch, getState: () => object) => {
  const before = getCustomerRelationship(getState());
  dispatch(expire(SHOP_CUSTOMER_RELATIONSHIP_SCHEMA));
  if (isInitialized(getBounties(getState()))) dispatch(fetchBounties());
  try {
    await dispatch(fetchCustomerRelationship());
  } catch {
    // The state tells of the failure.
    return;
  }
  if (!sameContent(before, getCustomerRelationship(getState()))) dispatch(expirePointsData());
};
