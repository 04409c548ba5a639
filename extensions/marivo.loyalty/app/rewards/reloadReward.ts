import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { fetchBounties, fetchCustomerRelationship } from '../state/actions';
import { getBounties } from '../state/selectors';
import type { Bounty } from '../state/types';
import { findReward } from './findReward';

/**
 * The reward as the backend knows it now, which tells what a request without an answer has done.
 * The member looks at their points meanwhile. Rejects when the backend doesn't tell.
 */
export const reloadReward =
  ({ id }: Bounty) =>
  async (dispatch: AppDispatch, getState: () => object): Promise<Bounty | undefined> => {
    dispatch(fetchCustomerRelationship()).catch(() => undefined);
    await dispatch(fetchBounties());
    return findReward(getBounties(getState()), id);
  };
