/*
 * Builds the state of the polls: the list, and the results of single polls, grouped by the pollId
 * param of their load.
 */
import { combineReducers } from 'redux';
import { oneGroupedBy } from '~/extensions/marivo.pelnova/app/services/oneGroupedBy';
import { save } from '~/platform/persistence';
import { byParam, collection, storage } from '~/platform/resource-store';
import { ext, POLL_RESULT_SCHEMA, POLLS_SCHEMA } from '../const';

save(ext());

export const reducer = combineReducers({
  polls: storage(POLLS_SCHEMA),
  allPolls: collection(POLLS_SCHEMA, '', { expirationTime: 900 }),
  result: storage(POLL_RESULT_SCHEMA),
  pollResult: oneGroupedBy(byParam('pollId'), POLL_RESULT_SCHEMA),
});
