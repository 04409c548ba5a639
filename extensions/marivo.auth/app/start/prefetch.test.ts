/*
 * Loads the prefetch module afresh and checks which requests it sends, with which headers, and how
 * its exported promises settle. Loading alone sets the requests off, so storage and the mocked
 * answers have to be prepared before start() is called. A stored session makes the difference
 * between the three requests of a guest and the six of a member.
 */
import AsyncStorage from '~/platform/device/storage';

const SESSION_KEY = 'app-101:marivo.auth.session';
const send = jest.fn();

async function start(
  appState: 'active' | 'background' = 'active',
): Promise<typeof import('./prefetch')> {
  globalThis.fetch = send;
  let prefetch: unknown;
  // The module sends on loading, and a plain second require would give the cached one, which sends
  // nothing more.
  jest.isolateModules(() => {
    prefetch = require('./prefetch');
    globalThis.device?.appState(appState);
  });
  // Gives the storage reads and the requests that follow them time to run before a test looks at
  // what was sent.
  await new Promise((resolve) => setTimeout(resolve, 20));
  return prefetch as typeof import('./prefetch');
}

/**
 * Headers by path after /api/v1. Two requests to one path would fall together here, which is why
 * the member test also counts the calls.
 */
const getSent = () =>
  Object.fromEntries(
    send.mock.calls.map(([url, { headers }]) => [url.replace(/^.*\/api\/v1/, ''), headers]),
  );

const LOCALE = { 'Accept-Language': 'de', 'Content-Type': 'application/json' };

beforeEach(async () => {
  await AsyncStorage.clear();
  // A new Response for each call, because a body can be read just once.
  send.mockReset().mockImplementation(async () => new Response('{"from":"server"}'));
});

test('a guest asks for what the app itself needs', async () => {
  const prefetch = await start();
  expect(getSent()).toEqual({
    '/clients/101/app-settings/': LOCALE,
    '/clients/101/extensions/': LOCALE,
    '/clients/101/custom-fields/': LOCALE,
  });
  await expect(prefetch.prefetchExtensionSettings).resolves.toEqual({ from: 'server' });
  await expect(prefetch.prefetchUserProfile).rejects.toThrow('no session in async storage');
});

test('a member asks for everything, each once, with token and country', async () => {
  await AsyncStorage.setItem(SESSION_KEY, '{"access_token":"secret"}');
  await AsyncStorage.setItem('current_country', '{"cca2":"AT"}');
  await start();
  const locale = { ...LOCALE, 'Pelnova-Country-Code': 'AT' };
  // The country goes with all six requests, the token just with the three that concern the member.
  const token = { ...locale, authorization: 'Token secret' };
  expect(send).toHaveBeenCalledTimes(6);
  expect(getSent()).toEqual({
    '/clients/101/app-settings/': locale,
    '/clients/101/extensions/': locale,
    '/clients/101/custom-fields/': locale,
    '/users/validate-session/?client_id=101': token,
    '/users/profile/?client_id=101': token,
    '/customer-relationships/client/101/': token,
  });
});

const REFUSAL = '{"code":"INVALID_TOKEN"}';

// The columns are status and body for the member's requests, the status for the others, and the
// expected verdict. A session counts as ended when a 401 or 403 carries the code and the guest
// requests succeed: 403 with 200 gives { valid: false }, 403 with 403 gives no verdict.
test.each<[string, number, string, number, unknown]>([
  ['a refused login', 401, REFUSAL, 200, { valid: false }],
  ['a forbidden login', 403, REFUSAL, 200, { valid: false }],
  ['a server in between that forbids everything', 403, REFUSAL, 403, undefined],
  ['a server in between that knows nobody', 401, REFUSAL, 401, undefined],
  ['a server in between that is giving up', 403, REFUSAL, 502, undefined],
  ['a server in between with a page of its own', 401, '<h1>Sign in</h1>', 200, undefined],
  ['a refusal without a word', 401, '{}', 200, undefined],
  ['a broken backend', 500, REFUSAL, 200, undefined],
])('of the session %s says: %i', async (_what, status, body, statusForGuests, verdict) => {
  await AsyncStorage.setItem(SESSION_KEY, '{"access_token":"old"}');
  // Paths with /users/ get the refusal; the rest stand for what a guest may ask.
  send.mockImplementation(async (url) =>
    url.includes('/users/')
      ? new Response(body, { status })
      : new Response('{"code":"?"}', { status: statusForGuests }),
  );
  const { prefetchUserProfile, prefetchValidateSession } = await start();
  await expect(prefetchUserProfile).rejects.toThrow(String(status));
  // A rejected check is turned into undefined, the same as no verdict.
  expect(await prefetchValidateSession.catch(() => undefined)).toEqual(verdict);
});

test.each([
  ['active', true],
  ['background', false],
] as const)('failures of a start in the state "%s" count: %s', async (appState, isFresh) => {
  // The requests fail alike in both rows, so the app state alone makes the difference.
  send.mockRejectedValue(new Error('Data saver'));
  expect((await start(appState)).isPrefetchFresh()).toBe(isFresh);
});
