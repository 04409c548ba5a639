/*
 * Feeds refused answers to the session watch, with a test store and a mocked fetch, and counts the
 * requests and alerts that follow. Both tests settle the start first, because the watch ignores
 * refusals until then. They also send the Authorization header of the present login, since a
 * refusal that belongs to another one is ignored too.
 */
import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { answer } from '~/platform/http/testing/answer';
import { Alert } from '~/platform/kit';
import { getAuthHeader } from '../services/headers';
import { createSessionWatch } from './createSessionWatch';
import { settleStart } from './startState';

test('a 403, which may refuse a single thing, asks for the session once a minute', async () => {
  const now = jest.spyOn(Date, 'now');
  const { dispatch, getState } = createAppStore({ token: 'a' });
  await settleStart(false);
  const watch = createSessionWatch(dispatch as AppDispatch, getState);
  globalThis.fetch = jest.fn(async () => answer({ valid: true })) as never;
  const forbid = () =>
    watch({ status: 403, url: '/rewards/' } as never, {
      headers: { Authorization: getAuthHeader(getState())! },
    });
  await forbid();
  // Falls within the minute after the first check, so two refusals cost one request.
  await forbid();
  expect(fetch).toHaveBeenCalledTimes(1);
  // The pause is compared with >=, so a clock that is 60,000 ms ahead is enough to make the next
  // check due.
  now.mockReturnValue(Date.now() + 60_000);
  await forbid();
  expect(fetch).toHaveBeenCalledTimes(2);
  now.mockRestore();
});

test('a refused request ends the session only when the backend says that it is over', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue(undefined);
  const { dispatch, getState } = createAppStore({ token: 'a' });
  await settleStart(false);
  const watch = createSessionWatch(dispatch as AppDispatch, getState);
  const refuse = (valid: boolean) => {
    globalThis.fetch = jest.fn(async () => answer({ valid })) as never;
    const headers = { Authorization: getAuthHeader(getState())! };
    return watch({ status: 401, url: '/rewards/' } as never, { headers });
  };
  await refuse(true);
  expect(fetch).toHaveBeenCalledTimes(1);
  expect(alert).not.toHaveBeenCalled();
  // A 401 is not held back by the pause, so this one is checked right after the last.
  await refuse(false);
  expect(alert).toHaveBeenCalledTimes(1);
});
