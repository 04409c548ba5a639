import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { fetchCustomerRelationship } from '../state/actions';
import type { Bounty } from '../state/types';
import { findReward } from './findReward';
import { rewardList } from './rewardList';

/**
 * The reward as the backend knows it now, which tells what a request without an answer has done.
 * The member looks at their points meanwhile. Rejects when the backend doesn't tell.
 */
export const reloadReward =
  ({ id }: Bounty) =>
  async (dispatch: AppDispatch): Promise<Bounty | undefined> => {
    dispatch(fetchCustomerRelationship()).catch(() => undefined);
    return findReward(await dispatch(rewardList.load), id);
  };
