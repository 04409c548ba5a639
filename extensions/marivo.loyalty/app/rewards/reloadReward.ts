import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { fetchBounties } from '../state/actions';
import { getBounties } from '../state/selectors';
import type { Bounty } from '../state/types';
import { findReward } from './findReward';

/** Milliseconds: the member waits. */
const LONGEST_LOAD = 10_000;

export function inTime(load: Promise<unknown>) {
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('No answer in time')), LONGEST_LOAD);
  });
  return Promise.race([load, end]).finally(() => clearTimeout(timer));
}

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
