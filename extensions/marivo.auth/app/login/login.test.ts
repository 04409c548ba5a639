/*
 * Runs the login actions against a real store with a fake fetch, so requests, reducers and
 * middleware work together. The first tests look at what is sent and at answers without a token.
 * The later ones follow a whole login, in which the token is followed by requests for the member's
 * profile, points and session. They check which of those may fail or hang without stopping the
 * login, and what the store holds afterwards. Tests about waiting move a fake clock by hand.
 */
import { registerResources as registerLoyaltyResources } from '~/extensions/marivo.loyalty/app/registerResources';
import { FILTERED_BOUNTIES_SCHEMA } from '~/extensions/marivo.loyalty/app/schemas';
import { fetchCustomerRelationship } from '~/extensions/marivo.loyalty/app/state/actions';
import {
  getCustomerRelationship,
  getFilteredBounties,
} from '~/extensions/marivo.loyalty/app/state/selectors';
import {
  createAppStore,
  type Situation,
} from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import { setNetInfoStatus } from '~/extensions/marivo.pelnova/app/state/actions';
import { getHiddenShortcuts } from '~/extensions/trellik.application/app/state/selectors';
import { answer } from '~/platform/http/testing/answer';
import { isExpired, loaded } from '~/platform/resource-store';
import { middleware } from '../middleware';
import { registerResources } from '../registerResources';
import { USER_PROFILE_SCHEMA } from '../schemas';
import { hideShortcuts } from '../start/hideShortcuts';
import { getAccessToken, getUser, isAuthenticated } from '../state/selectors';
import * as logins from './login';

const send = jest.fn();
/**
 * These fields go along with some of the logins below; the first two are compared by type because
 * their content depends on the device.
 */
const device = {
  device_info: expect.any(Object),
  android_id: expect.any(String),
  safety_net_jws: null,
};

/**
 * Both extensions register their resources because a login also loads the loyalty data. A
 * situation can preset the configuration and the shortcuts.
 */
function createStore(situation: Situation = {}) {
  const store = createAppStore({ middleware, ...situation });
  registerResources();
  registerLoyaltyResources();
  return store;
}

// Requests fail with a 500 unless a test sets its own answers, so a forgotten address shows up as
// a failure and not as a real call.
beforeEach(() => {
  globalThis.fetch = send;
  send.mockReset().mockImplementation(async () => answer({}, 500));
  jest.spyOn(console, 'warn').mockReturnValue(undefined);
});
afterEach(() => jest.restoreAllMocks());

// Each row holds a description, the action, the expected address and the expected fields. The
// customer's row passes accept_tos false and expects true, so the value in the data doesn't win
// there; a passed locale does, as 'en' in the second row shows against the default 'de'.
test.each<[string, () => any, string, object]>([
  [
    'a password without the terms',
    () => logins.login('a@b.c', 'geheim', false),
    '/api/v1/users/token/?client_id=101',
    {
      email: 'a@b.c',
      password: 'geheim',
      tokenType: 'access-token',
      subjectType: 'user',
      ...device,
      accept_tos: false,
    },
  ],
  [
    'a token of the backend',
    () =>
      logins.loginWithConfig({ locale: 'en', login_only: true }, { auth_method: 'email_login' }),
    '/api/v1/users/login/?auth_method=email_login&type=marivo.auth.user-login-token-schema&client_id=101',
    { locale: 'en', login_only: true, ...device },
  ],
  [
    "the customer's own data",
    () => logins.customLogin('karte', { customer_id: '9', accept_tos: false }),
    '/api/v1/users/customer-login/?auth_name=karte&client_id=101',
    { locale: 'de', customer_id: '9', accept_tos: true },
  ],
  [
    'Google',
    () => logins.loginWithGoogle('g'),
    '/api/v2/users/google-signin/?client_id=101',
    { locale: 'de', access_token: 'g', ...device },
  ],
  [
    'Apple',
    () => logins.loginWithApple('a', 'Gina', ''),
    '/api/v1/users/apple-login/?client_id=101',
    { locale: 'de', access_token: 'a', first_name: 'Gina', last_name: '', ...device },
  ],
  [
    'a login link',
    () => logins.loginWithMagicToken('m'),
    '/api/v1/users/magic-link/?client_id=101',
    { magic_link_token: 'm', locale: 'de' },
  ],
])('a login with %s', async (_what, logIn, address, fields) => {
  const store = createStore();
  // The login is meant to fail here, since the request has been recorded by then and is what the
  // test is about.
  await expect(store.dispatch(logIn())).rejects.toMatchObject({ payload: { status: 500 } });
  const [url, { method, body }] = send.mock.calls[0];
  // The host is cut off, so the comparison covers the path and the query.
  expect([method, url.replace(/^https?:\/\/[^/]+/, '')]).toEqual(['POST', address]);
  const sent = JSON.parse(body);
  // Some logins wrap their fields in data.attributes and others send them flat; both are reduced
  // to the fields.
  expect(sent.data?.attributes ?? sent).toEqual(fields);
});

test('an answer without a token logs nobody in', async () => {
  const store = createStore();
  // The answer has a record but no token in its attributes, which must count as a failure and not
  // as a login.
  send.mockImplementation(async () => answer({ data: { id: '1', type: 't', attributes: {} } }));
  await expect(store.dispatch(logins.login('a@b.c', 'geheim') as any)).rejects.toMatchObject({
    code: 'UNEXPECTED_ERROR',
    message: '',
  });
  expect(isAuthenticated(store.getState())).toBe(false);
});

// The token arrives but the profile fails, so the login as a whole must fail. With 50 ms the
// points arrive while it is still running, with 15,000 ms after it has been given up; in neither
// case may they stay in the store.
test.each([50, 15_000])(
  "a login without the member's record leaves nothing of the account, nor do points after %i ms",
  async (lateness) => {
    jest.useFakeTimers();
    const store = createStore();
    send.mockImplementation(async (url: string) => {
      if (url.includes('/users/token/')) {
        return answer({ data: { id: '1', type: 't', attributes: { token: 'secret' } } });
      }
      if (url.includes('/profile/')) return answer({}, 500);
      await new Promise((resolve) => setTimeout(resolve, lateness));
      return answer({ points: 1240 });
    });
    const login = store.dispatch(logins.login('a@b.c', 'geheim') as any);
    // The expectation is attached before the clock moves; otherwise the rejection would happen
    // with nobody listening and count as unhandled.
    const failure = expect(login).rejects.toBeDefined();
    await jest.advanceTimersByTimeAsync(11_000);
    await failure;
    // More than the token request went out, so the login did get as far as loading the member's
    // data.
    expect(send.mock.calls.length).toBeGreaterThan(1);
    expect(getAccessToken(store.getState())).toBeNull();
    // Brings the clock to 16,000 ms, past the late answer at 15,000, which must find no account to
    // attach to.
    await jest.advanceTimersByTimeAsync(5000);
    expect(getUser(store.getState())).toBeUndefined();
    expect(getCustomerRelationship(store.getState())).not.toHaveProperty('points');

    // The next member's points do come.
    send.mockImplementation(async () => answer({ points: 3 }));
    // Proves that late points are dropped because they belong to the failed login, and not because
    // points are blocked from then on.
    await store.dispatch(fetchCustomerRelationship() as any);
    expect(getCustomerRelationship(store.getState())).toHaveProperty('points', 3);
    jest.useRealTimers();
  },
);

test('a login opens the menu of the status, and makes due what the guest has loaded', async () => {
  const settings = { trellikAuth: { userGroups: [{ id: 'regular' }] } };
  // The shortcut is limited to the group "regular", which a guest doesn't belong to.
  const store = createStore({
    configuration: { allScreensProtected: true },
    shortcuts: [{ id: 'regulars', settings }],
  });
  // Stands for rewards that were loaded before the login and would still be fresh without it.
  const guestRewards = { data: [{ type: FILTERED_BOUNTIES_SCHEMA, id: '1', attributes: {} }] };
  const params = { query: { filter: '{}' } };
  store.dispatch(loaded(guestRewards, FILTERED_BOUNTIES_SCHEMA, '', { params }));
  store.dispatch(hideShortcuts() as any);
  const read = () => [
    getHiddenShortcuts(store.getState()),
    isExpired(getFilteredBounties(store.getState())),
  ];
  // For the guest the shortcut is hidden and the rewards are not expired.
  expect(read()).toEqual([['regulars'], false]);

  // The group id in the status matches the one in the shortcut's settings, and this link is what
  // opens the menu.
  const status = [{ definition_app: { trellik_user_group_id: 'regular' } }];
  send.mockImplementation(async (url: string) => {
    const attributes = { id: 'anna', token: 'secret' };
    const data = { id: 'anna', type: USER_PROFILE_SCHEMA, attributes };
    return answer(url.includes('/customer-relationships/') ? { status, data: [] } : { data });
  });
  await store.dispatch(logins.login('a@b.c', 'geheim') as any);
  // Nothing is hidden any more, and the rewards are expired, so they will be loaded again for the
  // member.
  expect(read()).toEqual([[], true]);
});

// Each of the three requests is tried with an error and with no answer at all; the login must
// succeed in all six cases.
test.each([
  ['/customer-relationships/client/', 'fails'],
  ['/customer-relationships/client/', 'hangs'],
  ['/customer-relationships/shop/', 'fails'],
  ['/customer-relationships/shop/', 'hangs'],
  ['/validate-session/', 'fails'],
  ['/validate-session/', 'hangs'],
])('nobody is kept out while %s %s', async (path, fault) => {
  if (fault === 'hangs') jest.useFakeTimers();
  const store = createStore();
  // One record serves as the answer to the token request and to the profile, since it has both an
  // id and a token.
  const data = { id: 'anna', type: USER_PROFILE_SCHEMA, attributes: { id: 'anna', token: 'a' } };
  send.mockImplementation(async (url: string) => {
    if (!url.includes(path)) return answer({ data });
    // The promise never settles, so the login can end only by giving up the wait.
    return fault === 'fails' ? answer({}, 500) : new Promise(() => {});
  });
  const login = store.dispatch(logins.login('a@b.c', 'geheim') as any);
  // The clock has to move before the login is awaited, or the test itself would hang.
  if (fault === 'hangs') await jest.advanceTimersByTimeAsync(11_000);
  await login;
  expect(isAuthenticated(store.getState())).toBe(true);
  jest.useRealTimers();
});

test('points that a login lacks come by themselves', async () => {
  jest.useFakeTimers();
  const store = createStore();
  store.dispatch(setNetInfoStatus({ isInternetAvailable: true }));
  const data = { id: 'anna', type: USER_PROFILE_SCHEMA, attributes: { id: 'anna', token: 'a' } };
  // The points fail during the login and work afterwards. Nothing in the test asks for them again,
  // so they can arrive only through a retry of the app's own.
  let isBroken = true;
  send.mockImplementation(async (url: string) => {
    if (!url.includes('/client/')) return answer({ data });
    return isBroken ? answer({}, 500) : answer({ points: 3 });
  });
  // Finishes without the clock being moved, so the failed points don't make the login wait for a
  // timer.
  await store.dispatch(logins.login('a@b.c', 'geheim') as any);
  isBroken = false;
  await jest.advanceTimersByTimeAsync(11_000);
  expect(getCustomerRelationship(store.getState())).toHaveProperty('points', 3);
  jest.useRealTimers();
});
