/*
 * Reads the list of polls and one poll's results from this extension's slice. The resource store's
 * getters take the whole state as well, so callers pass that and not the slice.
 */
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { getCollection, getOne } from '~/platform/resource-store';
import { ext } from '../const';
import type { reducer } from './reducer';
import type { Poll, PollResults } from './types';

type State = unknown;

const sliceOf = sliceReader<typeof reducer>(ext());

export const getPolls = (state: State) => getCollection<Poll>(sliceOf(state).allPolls, state);

export const getPollResult = (state: State, pollId: string) =>
  getOne<PollResults>(sliceOf(state).pollResult[pollId], state);
