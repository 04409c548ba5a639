/*
 * Sends logouts and profile changes through a store with the auth middleware, while fetch and the
 * cleanup steps are replaced. Each replaced step writes its name to mockDone, where the restart is
 * noted too, so a test can compare the whole order. The mock called send plays the backend and
 * keeps the requests for inspection. These records are shared by the tests and reset before each
 * one.
 */
import {
  createAppStore,
  type Situation,
} from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import AsyncStorage from '~/platform/device/storage';
import { answer } from '~/platform/http/testing/answer';
import { middleware } from './middleware';
import { registerResources } from './registerResources';
import { logout, updateProfile } from './services/profile';
import { getUser, isAuthenticated } from './state/selectors';

/**
 * The prefix matters: Jest lifts the jest.mock calls above the imports and lets their factories
 * use only outer variables whose names begin with "mock".
 */
const mockDone: string[] = [];
let mockFailing = '';
/**
 * Notes the name before it throws, so a failing step still appears in the order.
 */
async function mockStep(name: string) {
  mockDone.push(name);
  if (name === mockFailing) throw new Error(`${name} failed`);
}
// Only the purge is replaced; the rest of the module stays real.
jest.mock('~/platform/persistence', () => ({
  ...jest.requireActual('~/platform/persistence'),
  purgeStore: () => mockStep('purge'),
}));
jest.mock('./services/session', () => ({ clearSession: () => mockStep('clear session') }));
jest.mock('~/extensions/trellik.favorites/app/state/forgetFavorites', () => ({
  forgetFavorites: () => mockStep('forget marks'),
}));

const send = jest.fn();
/**
 * A logout goes on after its dispatch has returned, and this gives it real time to finish. Under
 * fake timers it would not resolve by itself.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

/**
 * Starts with a logged-in member; what a test passes as situation replaces these defaults, because
 * it is spread last.
 */
function createMemberStore(situation: Situation = {}) {
  // Only takes note of the restart and passes every action on unchanged.
  const noteRestart = () => (next: (action: any) => unknown) => (action: any) => {
    if (action.type === 'trellik.application.RESTART_APP') mockDone.push('restart');
    return next(action);
  };
  const store = createAppStore({
    token: 'secret',
    user: { id: 'anna', first_name: 'Anna' },
    middleware: [...middleware, noteRestart],
    ...situation,
  });
  registerResources();
  return store;
}

beforeEach(() => {
  // Emptied in place, since the mocked steps keep writing to this same array.
  mockDone.length = 0;
  mockFailing = '';
  globalThis.fetch = send;
  // The reset also drops the implementation that the last test has set, so the plain answer has to
  // be given again.
  send.mockReset().mockImplementation(async () => answer({}));
  jest.spyOn(console, 'warn').mockReturnValue(undefined);
});
afterEach(() => jest.restoreAllMocks());

test.each(['', 'purge', 'clear session'])(
  'a logout tells the backend, leaves nothing behind and restarts, also when "%s" fails',
  async (failing) => {
    mockFailing = failing;
    const store = createMemberStore();
    store.dispatch(logout());
    // Checked before any waiting: the member counts as logged out at once, while the cleanup is
    // still running.
    expect(isAuthenticated(store.getState())).toBe(false);
    await settle();
    // The same list for all three cases: a purge or a clearing that fails must not keep the later
    // steps from running.
    expect(mockDone).toEqual(['purge', 'clear session', 'forget marks', 'restart']);
    const [url, { method, headers }] = send.mock.calls[0];
    expect([method, url]).toEqual(['POST', expect.stringMatching(/\/users\/logout\/$/)]);
    // The state has already lost the login here, yet the notice must still carry the token from
    // before.
    expect(headers.Authorization).toBe('Token secret');
    // A missing entry would count as 0 and make the difference huge, so this also proves that the
    // time was stored.
    expect(Date.now() - Number(await AsyncStorage.getItem('LAST_RESTART_TIME'))).toBeLessThan(5000);
  },
);

test('the restart would cut the notice off, so it waits for the answer, but not for long', async () => {
  jest.useFakeTimers();
  // A backend that stays silent: the promise settles only when the request is aborted.
  send.mockImplementation(
    (_url, { signal }) =>
      new Promise((_resolve, reject) => {
        signal.addEventListener('abort', () => reject(new Error('aborted')));
      }),
  );
  const store = createMemberStore();
  store.dispatch(logout());
  // The second press comes at 1900 ms and the check at 2100 ms. By then each step must have run
  // once, so the press neither sends another notice nor starts the wait anew.
  await jest.advanceTimersByTimeAsync(1900);
  store.dispatch(logout()); // pressed once more
  await jest.advanceTimersByTimeAsync(200);
  expect(mockDone).toEqual(['purge', 'clear session', 'forget marks', 'restart']);
  expect(send).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('after the deletion of an account the backend gets no notice', async () => {
  createMemberStore().dispatch(logout({ skipPrivacyLog: true }));
  await settle();
  expect(send).not.toHaveBeenCalled();
  expect(mockDone).toContain('restart');
});

test('a change of the profile is sent and announced with what the backend made of it', async () => {
  const store = createMemberStore();
  // Differs on purpose from the "Anne" that is sent, so the last check can tell the backend's
  // version from the member's.
  const attributes = { id: 'anna', first_name: 'Änne' };
  send.mockImplementation(async () => {
    const data = { type: 'marivo.auth.user-profile', id: 'anna', attributes };
    return answer({ data });
  });
  await store.dispatch(updateProfile({ first_name: 'Anne' }, getUser(store.getState())));
  expect(JSON.parse(send.mock.calls[0][1].body).data).toEqual({
    type: 'marivo.auth.user-profile',
    id: 'anna',
    attributes: { first_name: 'Anne' },
  });
  expect(getUser(store.getState())?.first_name).toBe('Änne');
});

// The columns are a description, the body of the answer, its status, and the status of a load of
// the profile.
test.each<[string, unknown, number, number]>([
  ['nothing', undefined, 204, 200],
  ['no record', { success: true }, 200, 200],
  ['the changed fields alone', { first_name: 'Änne' }, 200, 200],
  ['those alone, before a failed load', { first_name: 'Änne' }, 200, 500],
])(
  'a change of the profile that is answered with %s shows all the same',
  async (_what, body, status, loadStatus) => {
    const anna = { first_name: 'Anna', last_name: 'Berger', locale: 'de' };
    const changed = { ...anna, first_name: 'Änne' };
    const store = createMemberStore({ user: { id: 'anna', ...anna } });
    const record = (attributes: object) => ({
      data: { type: 'marivo.auth.user-profile', id: 'anna', attributes },
    });
    send.mockImplementation(async (_url, { method }) => {
      // A GET is a load of the profile; any other method gets the answer under test.
      if (method === 'GET') return answer(record(changed), loadStatus);
      // A Response with status 204 must not have a body, so it is built by hand.
      return status === 204 ? new Response(null, { status }) : answer(record(body as object));
    });
    // Forms send what they show, changed or not.
    const fields = { first_name: 'Änne', last_name: 'Berger' };
    const update = updateProfile(fields, getUser(store.getState()));
    const { payload } = (await store.dispatch(update)) as any;
    // Both the action's result and the state must hold the whole record, including the locale,
    // which neither the form nor a partial answer contains.
    expect(payload.data.attributes).toMatchObject(changed);
    expect(getUser(store.getState())).toMatchObject(changed);
  },
);

test("a member's own answers count as none when they are no list", async () => {
  const store = createMemberStore();
  const attributes = { first_name: 'Änne', custom_fields: {} };
  const data = { type: 'marivo.auth.user-profile', id: 'anna', attributes };
  send.mockImplementation(async () => answer({ data }));
  await store.dispatch(updateProfile({ first_name: 'Änne' }, getUser(store.getState())));
  expect(getUser(store.getState())).toMatchObject({ id: 'anna', first_name: 'Änne' });
  // The field has to be absent altogether, not merely empty.
  expect(getUser(store.getState())).not.toHaveProperty('custom_fields');
});

test('the profile of a member without an account stays on the phone', async () => {
  const settings = { auth: { enabled_anonymous_users: true } };
  const store = createMemberStore({ settings });
  const member = getUser(store.getState());
  // With 404 for every request, what is shown afterwards can only come from the phone.
  send.mockImplementation(async () => answer({}, 404));
  // What is kept on the phone is saved, even if the profile can't be loaded afterwards.
  await store.dispatch(updateProfile({ image: 'cGhvdG8=' }, member));
  // This passes the member as read before the photo was saved, and still the photo must survive:
  // the second change adds to the stored profile.
  await store.dispatch(updateProfile({ first_name: 'Gast' }, member));
  // One attempt to load for each change, and no request that would write.
  expect(send.mock.calls.map(([, { method }]) => method)).toEqual(['GET', 'GET']);
  // The bare image data becomes the first photo, as a data URL.
  const photo = { id: 1, order: 1, photo_url: 'data:image/png;base64,cGhvdG8=' };
  const profile = { first_name: 'Gast', photos: [photo] };
  expect(getUser(store.getState())).toMatchObject(profile);
  expect(JSON.parse((await AsyncStorage.getItem('anonymous_user'))!)).toEqual(profile);

  store.dispatch(logout());
  await settle();
  // A logout must also remove the profile that exists only on the phone.
  expect(await AsyncStorage.getItem('anonymous_user')).toBeNull();
});

test('a member without an account keeps the shop, and what the form does not hold', async () => {
  const shop = { id: '201', name: 'Hauptplatz', value: '201' };
  const bread = { key: 'bread', value: 'rye' };
  const user = { id: 'anna', custom_fields: [bread, { key: 'shop', value: shop }] };
  const store = createMemberStore({ settings: { auth: { enabled_anonymous_users: true } }, user });
  send.mockImplementation(async () => answer({}, 404));
  const change = async (next: typeof shop) => {
    // The form knows the shop by its id alone; the full record comes as the third argument and is
    // what the member keeps.
    const updates = { custom_fields: [{ key: 'shop', value: next.id }] };
    await store.dispatch(updateProfile(updates, getUser(store.getState()), { shop: next }));
    return getUser(store.getState())?.custom_fields;
  };
  // Choosing the same shop changes nothing, and bread stays although the form does not send it.
  expect(await change(shop)).toEqual(user.custom_fields);
  const other = { id: '202', name: 'Lend', value: '202' };
  // The new shop replaces the old one in the list instead of standing beside it.
  expect(await change(other)).toEqual([bread, { key: 'shop', value: other }]);
});

// A new street joins the stored city, 1988-03-14 turns into 14.03.1988, a date already in that
// form stays as it is, and a password is not kept.
test.each([
  [{ address: { street: 'Mühlgasse 12' } }, { address: { city: 'Graz', street: 'Mühlgasse 12' } }],
  [{ birthday: '1988-03-14' }, { birthday: '14.03.1988' }],
  [{ birthday: '14.03.1988' }, { birthday: '14.03.1988' }],
  [{ password: 'Kipferl2024' }, {}],
])('of %j a phone without an account keeps %j', async (updates, kept) => {
  // The cases share the storage, and leftovers of an earlier one would spoil the exact comparison.
  await AsyncStorage.removeItem('anonymous_user');
  const user = { id: 'anna', address: { city: 'Graz' } };
  const store = createMemberStore({ settings: { auth: { enabled_anonymous_users: true } }, user });
  await store.dispatch(updateProfile(updates, user));
  expect(JSON.parse((await AsyncStorage.getItem('anonymous_user'))!)).toEqual(kept);
});
