/*
 * Tells the resource store, once the app has mounted, how to load the polls and their results and
 * how to send a vote. Each registration ties a schema to its endpoint and to the reader that
 * accepts the answer.
 */
import { API_ENDPOINT } from '~/config/servers';
import { registerPointsData } from '~/extensions/marivo.loyalty/app/shared/pointsData';
import { ANSWER_TIMEOUT } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { getAppId } from '~/extensions/trellik.application/app/services/getAppId';
import { registerResource } from '~/platform/resource-store';
import { POLL_RESULT_SCHEMA, POLLS_SCHEMA, SUBMIT_POLL_SCHEMA } from './const';
import { readPoll, readPollResults } from './services/readPoll';

const Accept = 'application/vnd.api+json';

export function appDidMount() {
  // The app's id is read at the call, not at import, and stays fixed in all three endpoints.
  const polls = `${API_ENDPOINT}/${getAppId()}/polls`;
  registerResource({
    schema: POLL_RESULT_SCHEMA,
    request: { endpoint: `${polls}/{pollId}/result/{?query*}`, headers: { Accept } },
    accept: readPollResults,
  });
  registerResource({
    schema: POLLS_SCHEMA,
    request: { endpoint: `${polls}/{?query*}`, headers: { Accept } },
    accept: readPoll,
  });
  // The answer to a vote goes through the same reader as loaded results, so the result screen can
  // take its rows from either.
  registerResource({
    schema: SUBMIT_POLL_SCHEMA,
    resourceType: 'JSON',
    request: {
      endpoint: `${polls}/{pollId}/vote/{?query*}`,
      headers: { Accept, 'Content-Type': 'application/json' },
    },
    create: { timeoutMs: ANSWER_TIMEOUT },
    accept: readPollResults,
  });
  registerPointsData(POLL_RESULT_SCHEMA, POLLS_SCHEMA);
}
