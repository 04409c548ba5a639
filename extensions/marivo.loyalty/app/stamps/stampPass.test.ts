/*
 * Checks that redeemStamp reports the right number of stamps when the first of two requests gets
 * no answer. A fake backend counts the stamps and fake timers skip the waiting.
 */
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { createAppStore } from '../testing/createAppStore';
import { redeemStamp } from './stampPass';

const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

afterEach(() => jest.useRealTimers());

// "arrived" is what the unanswered request adds on the backend, "told" the number of success
// messages expected.
test.each([
  ['only the second has arrived', 0, 1],
  ['both have arrived', 1, 2],
])('of two stamps, the first without an answer, %s', async (_case, arrived, told) => {
  jest.useFakeTimers();
  const alert = jest.spyOn(Alert, 'alert').mockReset();
  // The pass starts at 7 and ends at 8 or 9. The second stamp alone explains 8; only 9 proves the
  // first.
  let stamps = 7;
  let isPassShown = true;
  globalThis.fetch = (async (url: string, { method }: RequestInit) => {
    // From here on reading the pass fails too, so the first stamp stays unsettled while the second
    // is sent.
    if (url.includes('/EINS/')) {
      stamps += arrived;
      isPassShown = false;
      throw new TypeError('Network request failed');
    }
    if (method === 'POST') {
      stamps += 1;
      return new Response('{"success":true}');
    }
    return isPassShown
      ? new Response(JSON.stringify({ points: stamps }))
      : new Response('{}', { status: 500 });
  }) as typeof fetch;
  const dispatch = createAppStore({ appSettings: { client: '7' } }).dispatch as AppDispatch;
  dispatch(redeemStamp('EINS', { passKey: 'kaffee' }));
  await pass(1);
  dispatch(redeemStamp('ZWEI', { passKey: 'kaffee' }));
  await pass(1);
  isPassShown = true;
  await pass(120);
  const successes = alert.mock.calls.filter(([title]) => title?.includes('couponRedeemedTitle'));
  expect(successes).toHaveLength(told);
});
