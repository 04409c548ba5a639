import { getCollection, getOne } from '~/platform/resource-store';
import { ext } from '../const';
import type { Poll, PollResults } from './types';

type State = any;

export const getPolls = (state: State) => getCollection<Poll>(state[ext()].allPolls, state);

export const getPollResult = (state: State, pollId: string) =>
  getOne<PollResults>(state[ext()].pollResult[pollId], state);
