/*
 * Checks when the analytics service starts and what it is told, using a small store whose state is
 * changed piece by piece. The selectors are mocked to read that state, so a test can let the key,
 * the backend's settings or the member arrive in the order it needs. Each test takes a fresh run,
 * dispatches changes or screen views, and reads the calls that the simulated phone recorded.
 */
import { applyMiddleware, createStore } from 'redux';
import type { App } from '~/platform/app-builder';

interface State {
  keys?: { android?: { apiKey: string }; ios?: { apiKey: string } };
  areSettingsThere?: boolean;
  needsTerms?: boolean;
  user?: { accepted_tos_version?: number };
}

jest.mock('~/extensions/trellik.application/app/state/selectors', () => ({
  getExtensionSettings: (state: State) => state.keys ?? {},
}));
jest.mock('~/extensions/marivo.auth/app/state/selectors', () => ({
  getPelnaSettings: (state: State) => ({ flurry_analytics_app_start_disabled: state.needsTerms }),
  getUser: (state: State) => state.user,
  // The settings count as there unless a test says false.
  hasPelnaSettings: (state: State) => state.areSettingsThere !== false,
}));

const ANDROID_KEY = { android: { apiKey: 'KEY' } };
const phone = () => device!;

/** A run of its own, since the extension reads its key once a run. */
function startRun(initial: State) {
  jest.resetModules();
  // Loaded only after the reset, so that the held key and the subscription belong to this run
  // alone.
  const flurry = require('./index');
  const { triggerScreenView } = require('~/extensions/trellik.analytics/app/state/actions');
  // A `change` in the action is merged over the state. Other actions notify the subscribers as
  // well, so a screen view alone can start the service.
  const store = createStore(
    (state: State = initial, action: any) => ({ ...state, ...action.change }),
    applyMiddleware(...flurry.middleware),
  );
  flurry.appDidMount({ getStore: () => store } as unknown as App);
  return {
    change: (change: State) => store.dispatch({ type: 'change', change } as never),
    view: (title: string, payload?: object) => store.dispatch(triggerScreenView(title, payload)),
    calls: () => phone().calls.map(({ name, args }) => [name, args[0]]),
  };
}

test('the service starts at the first change and is told of screens from then on', () => {
  const run = startRun({ keys: ANDROID_KEY });
  // Comes before the service runs and is dropped, but its dispatch is the change that starts it.
  run.view('Zu früh');
  run.view('News', { shortcutId: '1' });
  // The payload's own `screenName` wins over the title.
  run.view('News', { screenName: 'Eigener Name' });
  expect(phone().calls.map(({ name, args }) => [name, ...args])).toEqual([
    ['build', { androidApiKey: 'KEY', sessionSeconds: 3600, reportCrashes: true }],
    ['logEvent', 'Screen view', { screenName: 'News', shortcutId: '1' }],
    ['logEvent', 'Screen view', { screenName: 'Eigener Name' }],
  ]);
});

test('where the terms must be accepted first, it waits for a member who has done so', () => {
  const run = startRun({ keys: ANDROID_KEY, needsTerms: true });
  run.change({});
  run.change({ user: {} });
  expect(run.calls()).toEqual([]);
  // Any number counts as acceptance, even 0, where a check for truth would keep waiting.
  run.change({ user: { accepted_tos_version: 0 } });
  expect(run.calls()).toHaveLength(1);
});

test('before the settings have come, nobody knows that it may start', () => {
  const run = startRun({ keys: ANDROID_KEY, areSettingsThere: false });
  run.change({});
  expect(run.calls()).toEqual([]);
  run.change({ areSettingsThere: true });
  expect(run.calls()).toHaveLength(1);
});

test('without a key for this system nothing starts, not even when one arrives later', () => {
  const run = startRun({ keys: { ios: { apiKey: 'KEY' } } });
  run.change({});
  // Too late: the first change made the run hold that there is no key.
  run.change({ keys: ANDROID_KEY });
  run.view('News');
  expect(run.calls()).toEqual([]);
});
