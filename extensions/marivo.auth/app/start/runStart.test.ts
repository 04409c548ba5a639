/*
 * Runs the app start against a faked `fetch` and fake timers, and checks when the app opens,
 * whether it counts as online, what is alerted and what is asked for again. `start` prepares
 * storage, device and store for one run, begins it and hands back ways to look at it and act on
 * it. `pass` then moves the clock, without which no limit or late answer falls due. Answers are
 * looked up at each request, so `repair` can change them in the middle of a run. Times add up over
 * the calls of `pass` in a test.
 */
import type { Situation } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
// Loaded ahead of the tests, whose time is limited; each of them starts a run of its own.
import '~/extensions/marivo.loyalty/app/testing/createAppStore';
import './runStart';

/**
 * Unlike `SILENCE` it doesn't react to an abort either: the fake hands it out as it is.
 */
const HANG = new Promise<Response>(() => undefined);
/** No answer either, until the request gives up. */
const SILENCE = new Promise<Response>(() => undefined);
const OFFLINE_MODE = { settings: { auth: { offline_mode_settings: { enabled: true } } } };

/** By the end of the address: a body, the status of a refusal, or an answer that comes late or never. */
type Answers = Record<string, object | number>;

/**
 * The first key that ends the address wins, so no key may be the ending of another.
 */
const ANSWERS: Answers = {
  '/app-settings/': { client: '7' },
  '/extensions/': {},
  '/custom-fields/': [],
  '/validate-session/': { valid: true },
  '/profile/': { id: 'anna', locale: 'de' },
  '/client/101/': { points: 3, status: [] },
  '/shop/': { data: [] },
};
/**
 * The types forbid a boolean here; the cast lets it into the stored state that the run begins
 * with.
 */
const UNREADABLE = { token: 'a', user: { custom_fields: true as never } };
const HANGING: Answers = Object.fromEntries(Object.keys(ANSWERS).map((path) => [path, HANG]));

/**
 * Whatever `start` doesn't take out for itself goes on to `createAppStore`. The token is held back
 * and put into storage instead, so that the start has to restore the login on its own.
 */
interface Phone extends Situation {
  os?: 'android' | 'ios';
  online?: boolean;
}

/** A new run on a phone that may hold a session, with the settings of the run before. */
function start({ token, os = 'android', online = true, ...situation }: Phone, answers?: Answers) {
  // `prefetch.ts` sends its requests as it loads, and `startState.ts` keeps in module variables
  // whether a start has ended. Fresh modules give each run its own, which is why everything below
  // is required after this line, and after `fetch` has been replaced.
  jest.resetModules();
  // A new object for each run: `repair` writes into it and must not change `ANSWERS` for later
  // tests.
  const served = { ...ANSWERS, ...answers };
  globalThis.fetch = jest.fn(async (url: string, { signal }: RequestInit = {}) => {
    // The query is cut off first: `/users/profile/?client_id=101` is found under `/profile/`.
    const path = Object.keys(served).find((end) => url.split('?')[0].endsWith(end));
    const answer = path ? served[path] : 404;
    // Has to come before the check for a promise, as `SILENCE` is one too and would be handed out
    // without listening to the abort.
    if (answer === SILENCE) {
      return new Promise((_resolve, reject) => {
        signal?.addEventListener('abort', () => reject(new Error('aborted')));
      });
    }
    // Every request for this path shares one `Response`, whose body can be read just once. A test
    // that expects a second load to succeed has to `repair` the path first.
    if (answer instanceof Promise) return answer;
    // The refusal has a body on purpose: `readVerdict` takes a 401 with an empty one for no
    // verdict at all.
    return typeof answer === 'number'
      ? new Response('{"code":"REFUSED"}', { status: answer })
      : new Response(JSON.stringify(answer));
  }) as never;
  const { default: storage } = require('~/platform/device/storage');
  storage.clear();
  // The shape that `parseSession` and `getTokenHeaders` read the token from.
  const keepSession = (kept: string) =>
    storage.setItem('app-101:marivo.auth.session', `{"access_token":"${kept}"}`);
  if (token) keepSession(token);
  const alert = jest.spyOn(require('react-native').Alert, 'alert').mockReturnValue(undefined);

  const { createAppStore } = require('~/extensions/marivo.loyalty/app/testing/createAppStore');
  const { AppInitQueue } = require('~/extensions/trellik.application/app/services/AppInitQueue');
  const { getIsInternetAvailable } = require('~/extensions/marivo.pelnova/app/state/selectors');
  device!.set({ os, online });
  AppInitQueue.addExtension('marivo.auth');
  const actions: string[] = [];
  const note = () => (next: (action: any) => unknown) => (action: any) => {
    actions.push(action.type);
    return next(action);
  };
  const store = createAppStore({ ...situation, middleware: [note] });
  require('../registerResources').registerResources();
  require('~/extensions/marivo.loyalty/app/registerResources').registerResources();
  // Not awaited, because the start may wait for timers that move only once the test has the result
  // in hand.
  require('./runStart').runStart(store.dispatch, store.getState);
  return {
    actions,
    /** Whether navigation may open the app, and whether that counts as online. */
    look: () => [
      store.getState()['trellik.application'].appInitQueue['marivo.auth'],
      getIsInternetAvailable(store.getState()),
    ],
    read: () => ({
      login: require('../login/loginScreens').getLoginScreenForApp(store.getState()),
      fields: require('../state/selectors').getCustomUserFields(store.getState()),
      user: require('../state/selectors').getUser(store.getState()),
    }),
    /** From now on the backend answers with this. */
    repair: (answers: Answers) => Object.assign(served, answers),
    /** The member comes back to an app that had started while the phone was still locked. */
    async unlock(kept: string) {
      await keepSession(kept);
      // Loads the member only if the start has settled and nobody is logged in yet.
      await require('./refreshUser').restoreLogin(store.dispatch, store.getState);
    },
    // Counts the early requests of `prefetch.ts` together with those that the store sends later.
    countLoads: (end: string) =>
      jest.mocked(fetch).mock.calls.filter(([url]) => String(url).split('?')[0].endsWith(end))
        .length,
    alerts: () => alert.mock.calls.map(([title]) => title),
    // Presses a button of the first alert of the run; the buttons are the third argument of
    // `Alert.alert`.
    press: (button: number) => (alert.mock.calls[0] as any)[2][button].onPress(),
  };
}

/**
 * The async variant also lets promises run on between the timers, which the chains of requests
 * need.
 */
const pass = (time: number) => jest.advanceTimersByTimeAsync(time);

/**
 * Pairs as `look` gives them. The second value is undefined until `settleStart` has had the
 * network state read.
 */
const CLOSED = [false, undefined];
const ONLINE = [true, true];
const OFFLINE = [true, false];

beforeEach(() => {
  // Before `start`, so that the module's `Date.now()` and all timeouts of the run use the fake
  // clock.
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockReturnValue(undefined);
  jest.spyOn(console, 'debug').mockReturnValue(undefined);
  jest.spyOn(console, 'error').mockReturnValue(undefined);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each<[string, Phone, Answers, unknown[]]>([
  ['for a guest', {}, {}, ONLINE],
  ['for a member', { token: 'a' }, {}, ONLINE],
  ["although the member's data is missing", { token: 'a' }, { '/profile/': 500 }, ONLINE],
  ["although the member's record can't be read", UNREADABLE, { '/profile/': 500 }, ONLINE],
  ['although the settings fail', { token: 'a' }, { '/extensions/': 500 }, ONLINE],
  ['although nobody can check the session', { token: 'a' }, { '/validate-session/': 500 }, ONLINE],
  ['although that check says nothing', { token: 'a' }, { '/validate-session/': {} }, ONLINE],
  ['offline without a network', { online: false }, {}, OFFLINE],
])('the app opens at once %s', async (_when, phone, answers, expected) => {
  const app = start(phone, answers);
  // Far below the waits of 3 and 5 seconds in the start, so a failure that ran into one of them
  // would show here.
  await pass(100);
  expect(app.look()).toEqual(expected);
});

test.each([
  ['android', 30_000],
  ['ios', 13_000],
] as const)(
  'a server that hangs lets the app open offline on %s after %i ms',
  async (os, limit) => {
    const app = start({ os }, HANGING);
    // Looks 10 ms before the limit and 10 ms after it: at 29,990 and 30,010 ms on Android.
    await pass(limit - 10);
    expect(app.look()).toEqual(CLOSED);
    await pass(20);
    expect(app.look()).toEqual(OFFLINE);
  },
);

test('answers that come after the limit take the app online', async () => {
  // The 40 seconds lie beyond the Android limit of 30, but within the 60 that an early request may
  // take.
  const late = Object.keys(ANSWERS).map((path) => [
    path,
    new Promise((resolve) => setTimeout(() => resolve(new Response('{}')), 40_000)),
  ]);
  const app = start({}, Object.fromEntries(late));
  await pass(35_000);
  expect(app.look()).toEqual(OFFLINE);
  // The work ends at 40 seconds. `settleStart(false)` then gives false, as the limit has settled
  // the start already, and so `runStart` goes on to `endOfflineMode`.
  await pass(10_000);
  expect(app.look()).toEqual(ONLINE);
});

test('a member can go offline before the limit, and the start ends once', async () => {
  const app = start({ token: 'a', ...OFFLINE_MODE }, HANGING);
  await pass(8990);
  expect(app.alerts()).toEqual([]);
  await pass(20);
  expect(app.alerts()).toEqual(['Offline?']);
  app.press(0);
  await pass(10);
  expect(app.look()).toEqual(OFFLINE);
  expect(app.actions.at(-1)).toBe('trellik.application.QUEUE_TARGET_COMPLETED');
  expect(app.actions).toContain('marivo.pelnova.OFFLINE_MODE');
  const { length } = app.actions;
  // Goes past the limit at 30 seconds, which must not end the start a second time, and past the
  // repeat after 10, which does nothing without a network.
  await pass(60_000);
  expect(app.actions).toHaveLength(length);
});

test.each<[string, Phone, Answers]>([
  ['after the start', { token: 'a', ...OFFLINE_MODE }, {}],
  ['without a login', OFFLINE_MODE, HANGING],
])('nobody is offered the offline mode %s', async (_when, phone, answers) => {
  const app = start(phone, answers);
  // Well past the 9 seconds at which a waiting member would be asked.
  await pass(20_000);
  expect(app.alerts()).toEqual([]);
});

test("the settings decide about the app, so a failure beside them doesn't end the start", async () => {
  const app = start({}, { ...ANSWERS, '/extensions/': HANG, '/custom-fields/': 500 });
  // The failed fields count as done, while `doStartWork` still waits for the settings.
  await pass(10_000);
  expect(app.look()).toEqual(CLOSED);
});

test('what has failed at the start is asked for again, until it is there', async () => {
  const broken = { '/profile/': 500, '/extensions/': 500, '/custom-fields/': 500 };
  const app = start({ token: 'a', appSettings: { client: '7' } }, broken);
  // The first repeat, at about 10 seconds, still meets the broken backend. The answers are mended
  // at 15, the repeat at about 20 gets them, and the test looks at 25.
  await pass(15_000);
  expect(app.actions).not.toContain('marivo.auth.USER_INITIALIZED');
  const data = { type: 'marivo.auth.user-profile', id: 'anna', attributes: { id: 'anna' } };
  const fields = [{ key: 'hobby', name: 'Hobby', type: 'text' }];
  app.repair({
    '/profile/': { data },
    '/extensions/': { auth: { custom_authentication_screen: {} } },
    '/custom-fields/': fields,
  });
  await pass(10_000);
  expect(app.actions).toContain('marivo.auth.USER_INITIALIZED');
  expect(app.read()).toMatchObject({ login: 'marivo.auth.CustomLoginScreen', fields });
  const { length } = app.actions;
  // Once nothing is missing, `loadWhatIsMissing` gives undefined and no further timer is set.
  await pass(60_000);
  expect(app.actions).toHaveLength(length);
});

test('a start without a network keeps to the settings of the last one', async () => {
  const auth = { custom_authentication_screen: {}, enabled_anonymous_users: true };
  const app = start({ online: false, settings: { auth } }, { '/extensions/': 500 });
  // After `start`, which clears the storage, but before the failed request for the settings has
  // run on. `loadSettings` reads the guest in its `finally`, so also after a failure.
  require('~/platform/device/storage').default.setItem('anonymous_user', '{"first_name":"Anna"}');
  await pass(100);
  expect(app.read().login).toBe('marivo.auth.CustomLoginScreen');
  const { getCustomUserStorage } = require('../state/anonymousUser');
  expect(getCustomUserStorage()).toEqual({ first_name: 'Anna' });
});

/**
 * The app settings are still served, and this is what makes `readVerdict` take the 401 for the end
 * of the login.
 */
const REFUSED = { '/validate-session/': 401, '/profile/': 401, '/client/101/': 401 };

test.each<[string, Answers]>([
  ['by a verdict', { '/validate-session/': { valid: false } }],
  ['by its status, as all of the member', REFUSED],
])('a session that ends %s is told once, and the logout follows', async (_how, answers) => {
  const app = start({ token: 'a', ...OFFLINE_MODE }, answers);
  await pass(20_000);
  expect(app.alerts()).toEqual(['Sitzung abgelaufen']);
  // A refused session clears the 5-second timer and leaves its promise open, so the start goes on
  // waiting; the 20 seconds stay below the limit of 30.
  expect(app.look()).toEqual(CLOSED);
  app.press(0);
  expect(app.actions.at(-1)).toBe('marivo.auth.LOGOUT');
});

test('nobody waits long for the check of the session, and a late no still counts', async () => {
  const late = new Promise((resolve) => {
    setTimeout(() => resolve(new Response('{"code":"REFUSED"}', { status: 401 })), 8000);
  });
  const app = start({ token: 'a' }, { '/validate-session/': late });
  await pass(4900);
  expect(app.look()).toEqual(CLOSED);
  // At 5.1 seconds the wait for the check is over, while the refusal comes at 8.
  await pass(200);
  expect([app.look(), app.alerts()]).toEqual([ONLINE, []]);
  await pass(30_000);
  expect(app.alerts()).toEqual(['Sitzung abgelaufen']);
});

test.each([
  ['with those of the last run', [], 3000],
  ['for the first ones', undefined, 30_000],
])('custom fields that hang: the app opens %s', async (_how, customUserFields, wait) => {
  // An empty list counts as stored and is waited for 3 seconds; undefined means that the start
  // waits up to its own limit.
  const app = start(
    { token: 'a', appSettings: { client: '7' }, customUserFields },
    { '/custom-fields/': HANG },
  );
  await pass(wait - 100);
  expect(app.look()).toEqual(CLOSED);
  await pass(200);
  // Only the first value is compared: after the limit the app opens offline, in the other case
  // online.
  expect(app.look()[0]).toBe(true);
});

test('a member whose plain record has no id is asked for once more', async () => {
  const data = { type: 'marivo.auth.user-profile', id: 'anna', attributes: { first_name: 'Anna' } };
  // The answers to the early request and to the store's own.
  const app = start({ token: 'a' }, { '/profile/': { first_name: 'Anna', data } });
  await pass(100);
  expect(app.read().user).toMatchObject({ id: 'anna', first_name: 'Anna' });
  expect(app.countLoads('/profile/')).toBe(2);
});

test('a member is the same one at each start, also where the plain record counts its ids', async () => {
  const app = start({ token: 'a' }, { '/profile/': { id: 17, first_name: 'Anna' } });
  await pass(100);
  expect(app.read().user.id).toBe('17');
});

test('nobody waits long for the points; the member is complete with them', async () => {
  const late = new Promise((resolve) => {
    setTimeout(() => resolve(new Response('{"points":3}')), 8000);
  });
  const app = start({ token: 'a' }, { '/client/101/': late });
  // The record is there at once, and `refreshUser` gives the points 3 seconds from then. The
  // member is initialized when they arrive at 8.
  await pass(3100);
  expect(app.look()).toEqual(ONLINE);
  expect(app.actions).not.toContain('marivo.auth.USER_INITIALIZED');
  await pass(5000);
  expect(app.actions).toContain('marivo.auth.USER_INITIALIZED');
});

test('a member whose points come very late is asked for their language once', async () => {
  const settings = { auth: { check_for_different_server_language_enabled: true } };
  const record = { id: 'anna', locale: 'en' };
  const late = new Promise((resolve) => {
    setTimeout(() => resolve(new Response('{"points":3}')), 15_000);
  });
  const answers = { '/extensions/': settings, '/profile/': record, '/client/101/': late };
  const app = start({ token: 'a' }, answers);
  // Set on the module instance of this run, so it has to follow `start`.
  require('~/extensions/trellik.i18n/app/appLocale').languageConfig.supported_languages = ['en'];
  await pass(4000);
  const data = { type: 'marivo.auth.user-profile', id: 'anna', attributes: record };
  app.repair({ '/profile/': { data }, '/client/101/': { points: 3 } });
  // The first repeat, about 13 seconds in, falls while the points are still under way until 15; a
  // part with a busy resource is not asked for again.
  await pass(30_000);
  expect(app.countLoads('/profile/')).toBe(2);
  expect(app.alerts()).toEqual(['Sprache wechseln?']);
});

test('a silent record is given up after a minute, and once more before the app is online', async () => {
  const app = start({ token: 'a' }, { '/profile/': SILENCE });
  // Two requests of a minute each follow one another, so the work ends at about 120 seconds, long
  // after the limit has opened the app offline.
  await pass(119_000);
  expect(app.look()).toEqual(OFFLINE);
  await pass(3000);
  expect([app.look(), app.countLoads('/profile/')]).toEqual([ONLINE, 2]);
});

test('a login that the phone could not read at the start brings its member on the return, once', async () => {
  const anna = { id: 'anna', type: 'marivo.auth.user-profile', attributes: { id: 'anna' } };
  const app = start({}, { '/profile/': { data: anna } });
  await pass(100);
  // Without a session `getTokenHeaders` rejects, so the early request for the profile is not even
  // sent.
  expect(app.countLoads('/profile/')).toBe(0);
  await app.unlock('a');
  expect(app.countLoads('/profile/')).toBe(1);
  // By now the member is logged in, so `restoreLogin` renews the token and loads nothing.
  await app.unlock('a');
  expect(app.countLoads('/profile/')).toBe(1);
});
