/*
 * Loads polls and their results from the backend. fetchPolls and fetchPollResult go through the
 * resource store's find, and what they load is then read with the selectors; fetchPoll calls the
 * backend itself and hands the poll to its caller.
 */
import {
  callBackend,
  readJson,
} from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { isSuccessful } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { find } from '~/platform/resource-store';
import { POLL_RESULT_SCHEMA, POLLS_SCHEMA } from '../const';
import { readPoll } from '../services/readPoll';
import type { Poll } from './types';

export const fetchPolls =
  () =>
  (dispatch: AppDispatch): Promise<unknown> =>
    dispatch(find(POLLS_SCHEMA, '', { query: { type: POLLS_SCHEMA } }));

/**
 * The pollId param also decides the place in the state, as the reducer groups the results by it.
 */
export const fetchPollResult =
  (pollId: string) =>
  (dispatch: AppDispatch): Promise<unknown> =>
    dispatch(find(POLL_RESULT_SCHEMA, '', { pollId, query: { type: POLL_RESULT_SCHEMA } }));

/** One poll, past the store; nothing when the backend doesn't give it. */
export const fetchPoll =
  (pollId: string) =>
  async (_dispatch: AppDispatch): Promise<Poll | undefined> => {
    const response = await callBackend('/{clientId}/polls/{pollId}/', { params: { pollId } });
    return isSuccessful(response) ? (readPoll(await readJson(response)) as Poll) : undefined;
  };
