import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { getExtension, hasExtension } from '~/extensions/trellik.state/app/getExtension';
import type { PointsEventResponse } from '../collecting/modals';
import {
  fetchBounties,
  fetchCustomerRelationship,
  fetchShopBounties,
  fetchShopCustomerRelationships,
} from '../state/actions';
import { expirePointsData } from './pointsData';

const CHALLENGES = 'marivo.challenges';

/**
 * For every points event, and whenever points may have changed unseen: loads the member's account
 * and rewards. All else that depends on points loads again where it shows, when it shows.
 */
export function performReload(
  locationPointPoolEnabled = false,
  shopId: string | number | null = null,
  response: PointsEventResponse | null = null,
) {
  const hasNewAchievements = Boolean(response?.achievements?.length) && hasExtension(CHALLENGES);
  return (dispatch: AppDispatch): Promise<unknown> => {
    dispatch(expirePointsData());
    const fetchChallenges = hasNewAchievements && getExtension(CHALLENGES)?.fetchChallenges;
    return Promise.all([
      dispatch(fetchBounties()),
      dispatch(fetchCustomerRelationship()),
      typeof fetchChallenges === 'function' && dispatch(fetchChallenges()),
      locationPointPoolEnabled && dispatch(fetchShopCustomerRelationships()),
      locationPointPoolEnabled && shopId && dispatch(fetchShopBounties(shopId)),
    ]);
  };
}
