import {
  callBackend,
  readJson,
} from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import { isSuccessful } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import {
  mayHaveArrived,
  requireNetwork,
  showUnanswered,
} from '~/extensions/marivo.pelnova/app/services/requests/sendOnce';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { create, find } from '~/platform/resource-store';
import { POLL_RESULT_SCHEMA, POLLS_SCHEMA, SUBMIT_POLL_SCHEMA } from '../const';
import { errorMessages, errorTitles } from '../services/errorTexts';
import { readPoll } from '../services/readPoll';
import type { Poll, PollAnswers, PollResults } from './types';

export const fetchPolls =
  () =>
  (dispatch: AppDispatch): Promise<unknown> =>
    dispatch(find(POLLS_SCHEMA, '', { query: { type: POLLS_SCHEMA } }));

export const fetchPollResult =
  (pollId: string) =>
  (dispatch: AppDispatch): Promise<unknown> =>
    dispatch(find(POLL_RESULT_SCHEMA, '', { pollId, query: { type: POLL_RESULT_SCHEMA } }));

/** Sends a vote. A refusal is told to the member here, and rejects without a value. */
export const submitPoll =
  (pollId: string, answers: PollAnswers) =>
  async (dispatch: AppDispatch): Promise<PollResults> => {
    const params = { pollId, query: { type: SUBMIT_POLL_SCHEMA } };
    try {
      await requireNetwork();
      return (await dispatch(create(SUBMIT_POLL_SCHEMA, answers, params))).payload;
    } catch (failure) {
      if (mayHaveArrived(failure)) showUnanswered();
      else
        Alert.alert(getErrorTitle(failure, errorTitles), getErrorMessage(failure, errorMessages));
      return Promise.reject();
    }
  };

/** One poll, past the store; nothing when the backend doesn't give it. */
export const fetchPoll =
  (pollId: string) =>
  async (_dispatch: AppDispatch): Promise<Poll | undefined> => {
    const response = await callBackend('/{clientId}/polls/{pollId}/', { params: { pollId } });
    return isSuccessful(response) ? (readPoll(await readJson(response)) as Poll) : undefined;
  };
