import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import type { OrderList } from '~/extensions/marivo.pelnova/app/services/requests/orderLists';
import { placeOrder } from '~/extensions/marivo.pelnova/app/services/requests/placeOrder';
import {
  dispatchOrder,
  isReadable,
} from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';
import { showUnknown } from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { create } from '~/platform/resource-store';
import { SUBMIT_POLL_SCHEMA } from '../const';
import { fetchPoll, fetchPollResult, fetchPolls } from '../state/actions';
import { getPollResult, getPolls } from '../state/selectors';
import type { Poll, PollAnswers, PollResults } from '../state/types';
import { errorMessages, errorTitles } from './errorTexts';

/** Past the list, whose screens would take a load for their own. */
export const pollNow = (pollId: string): OrderList<Poll> => ({
  name: `poll ${pollId}`,
  async load(dispatch) {
    const poll = await dispatch(fetchPoll(pollId));
    if (!poll) throw new Error('no poll');
    return poll;
  },
});

/** How the poll stands, as the answer to a vote would tell. */
const fetchResults =
  ({ id, show_results: isPublic }: Poll) =>
  async (dispatch: AppDispatch, getState: () => object): Promise<PollResults> => {
    // The vote has counted, whether or not this load works.
    if (isPublic) await dispatch(fetchPollResult(id)).catch(() => undefined);
    return { results: getPollResult(getState(), id)?.results };
  };

/** Whoever has voted can't vote again for a while. */
const findVote =
  (poll: Poll, before?: Poll) =>
  async (dispatch: AppDispatch, getState: () => object): Promise<PollResults | undefined> => {
    await dispatch(fetchPolls());
    const now = getPolls(getState()).find(({ id }) => id === poll.id);
    return now?.throttled && before && !before.throttled ? dispatch(fetchResults(poll)) : undefined;
  };

/**
 * Sends a vote. Gives the results, or nothing: then the member has been told why. `onLate` gets the
 * results of a vote of which only turns out later that it has counted.
 */
export const submitPoll =
  (poll: Poll, answers: PollAnswers, onLate: (results: PollResults) => void) =>
  async (dispatch: AppDispatch): Promise<PollResults | undefined> => {
    const params = { pollId: poll.id, query: { type: SUBMIT_POLL_SCHEMA } };
    const placed = await placeOrder<PollResults, Poll>({
      key: `vote ${poll.id}`,
      send: () =>
        dispatchOrder<PollResults>(
          () => dispatch(create(SUBMIT_POLL_SCHEMA, answers, params)),
          isReadable,
        ),
      list: pollNow(poll.id),
      find: (before) => dispatch(findVote(poll, before)),
      onLate: (results) => results && onLate(results),
    });
    if (placed.verdict === 'done') return placed.answer;
    if (placed.verdict === 'unknown')
      showUnknown(placed.wait, { lookAt: poll.points ? 'points' : 'nothing' });
    else if (
      placed.verdict === 'refused' &&
      placed.isRepeat &&
      placed.code.startsWith('THROTTLE_')
    ) {
      return dispatch(fetchResults(poll));
    } else {
      const { failure } = placed;
      Alert.alert(getErrorTitle(failure, errorTitles), getErrorMessage(failure, errorMessages));
    }
    return undefined;
  };
