import { setPointsAccount } from '~/extensions/marivo.auth/app/services/pointsAccount';
import { performReload } from '../shared/performReload';
import { expirePointsData } from '../shared/pointsData';
import { fetchCustomerRelationship, fetchShopCustomerRelationships } from './actions';
import { getCustomerRelationship, getShopCustomerRelationships, getUserStatus } from './selectors';

/** Gives login, menu and filters the member's points account. */
export const registerPointsAccount = () =>
  setPointsAccount({
    expirePointsData,
    fetchCustomerRelationship,
    fetchShopCustomerRelationships,
    getCustomerRelationship,
    getShopCustomerRelationships,
    getUserStatus,
    performReload,
  });
