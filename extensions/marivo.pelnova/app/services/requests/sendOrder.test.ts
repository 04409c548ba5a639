/*
 * Checks which verdict `sendOrder` draws from the status, the body and the caller's own test of
 * success.
 */
import { isReadable, isSuccess, sendOrder } from './sendOrder';

const PAGE = '<html><body>Willkommen im WLAN</body></html>';
/**
 * Confirms whatever it gets, so a verdict other than "done" in its rows is the work of `sendOrder`
 * alone.
 */
const anything = () => true;

test.each([
  [200, '{"success":true}', isSuccess, 'done'],
  [200, '{"success":false}', anything, 'refused'],
  [204, '', anything, 'done'],
  [200, '{"code":"LIMIT_REACHED"}', undefined, 'refused'],
  [200, '{"code":"LIMIT_REACHED"}', isSuccess, 'refused'],
  [200, '{"code":"K-7"}', isReadable, 'done'],
  // Nobody but the backend says "done" or "no".
  [200, PAGE, isSuccess, 'unknown'],
  [200, PAGE, anything, 'unknown'],
  [413, PAGE, anything, 'failed'],
  [504, PAGE, anything, 'unknown'],
  [500, '{"detail":"Server error"}', anything, 'failed'],
  [429, '{"detail":"Too many requests"}', anything, 'failed'],
  [429, '{"code":"LIMIT_REACHED"}', anything, 'refused'],
  [400, '{"detail":"Not valid"}', anything, 'refused'],
])('an answer with status %i and the text %s', async (status, text, confirms, verdict) => {
  // The `Response` constructor throws for status 204 with any body but null, even an empty text.
  const body = status === 204 ? null : text;
  globalThis.fetch = jest.fn(async () => new Response(body, { status })) as never;
  expect(await sendOrder('/x/', {}, confirms)).toMatchObject({ verdict });
});
