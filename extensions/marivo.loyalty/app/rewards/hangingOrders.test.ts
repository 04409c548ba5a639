/*
 * Checks that an activation, a sweepstake entry and a stamp each come to an end for the member
 * when the backend never answers. Every case runs against a real store with a fetch that answers
 * reads and leaves writes hanging, while fake timers skip a minute. One alert and a request for
 * the rewards list are then expected.
 */
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { registerResources } from '../registerResources';
import { redeemStamp } from '../stamps/stampPass';
import type { Bounty } from '../state/types';
import { participate } from '../sweepstakes/participate';
import { createAppStore } from '../testing/createAppStore';
import { activateReward } from './details/activateReward';

const reward: Bounty = { id: '1', name: 'Strudel' };
const onSeen = () => undefined;

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  ['an activation', activateReward(reward, { codes: onSeen, message: onSeen })],
  ['an entry for a sweepstake', participate(reward, onSeen)],
  ['a stamp', redeemStamp('K-12')],
])('%s that hangs lets the member go on', async (_case, order) => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue(undefined);
  const requests: string[] = [];
  globalThis.fetch = (async (url: string, { method = 'GET', signal }: RequestInit = {}) => {
    requests.push(`${method} ${url}`);
    if (method === 'GET') return new Response('{}');
    // Settles only through the abort signal, so the order can go on only if the code under test
    // gives up the request itself.
    return new Promise((_, reject) => signal?.addEventListener('abort', reject));
  }) as typeof fetch;
  const { dispatch } = createAppStore({ token: 'a', appSettings: { client: '101' } });
  registerResources();
  // Switched on before the dispatch, so that the timers the order starts are the fake ones.
  jest.useFakeTimers();
  // Not awaited: the order cannot finish until the clock is moved on in the next line.
  (dispatch as AppDispatch)(order);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(alert).toHaveBeenCalledTimes(1);
  expect(requests[0]).toContain('POST');
  expect(requests.join()).toContain('bounties-list');
});
