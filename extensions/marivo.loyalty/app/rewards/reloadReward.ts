import { delay } from '~/extensions/marivo.pelnova/app/services/timing';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { fetchBounties } from '../state/actions';
import { getBounties } from '../state/selectors';
import type { Bounty } from '../state/types';
import { findReward } from './findReward';

/** Seconds: the member waits. */
const LONGEST_LOAD = 10;

export const inTime = (load: Promise<unknown>) =>
  Promise.race([
    load,
    delay(LONGEST_LOAD).then(() => Promise.reject(new Error('No answer in time'))),
  ]);

/**
 * The reward as the backend knows it now, which tells what a request without an answer has done.
 * Rejects when the backend doesn't answer this time either.
 */
export const reloadReward =
  ({ id }: Bounty) =>
  async (dispatch: AppDispatch, getState: () => object): Promise<Bounty | undefined> => {
    await inTime(dispatch(fetchBounties()));
    return findReward(getBounties(getState()), id);
  };
