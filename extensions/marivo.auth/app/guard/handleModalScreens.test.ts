/*
 * Runs the gate against a new store for each case and checks its answer together with the screen
 * it opened. The gate remembers in a module variable that it has passed, so `startRun` resets the
 * modules first; the last test instead stays within one run to show that memory.
 */
import type { Situation } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
// Loaded ahead of the tests, whose time is limited; each of them starts a run of its own.
import '~/extensions/marivo.loyalty/app/testing/createAppStore';
import './handleModalScreens';

const mockOpened: string[] = [];
// Jest lifts this call above the imports and lets the factory use outer variables only if their
// names begin with "mock".
jest.mock('~/extensions/trellik.navigation/app/services/ModalScreens', () => ({
  openInModal: (name: string) => mockOpened.push(name),
}));

/** The build has the number 23. */
function startRun(application: object, auth: object = {}, situation: Situation = {}) {
  jest.resetModules();
  mockOpened.length = 0;
  // Required after the reset, like the gate below, so that both share the same new store module.
  const { createAppStore } = require('~/extensions/marivo.loyalty/app/testing/createAppStore');
  createAppStore({ settings: { application, auth }, ...situation });
  device?.set({ info: { buildNumber: '23' } });
  return require('./handleModalScreens') as typeof import('./handleModalScreens');
}

const maintenance = (blacklist?: object) => ({ maintenance_mode: { enabled: true, blacklist } });
/**
 * The 99 for iOS is above build 23, so a case that expects no screen would fail if the gate read
 * the wrong platform's number.
 */
const required = (android: unknown, condition?: string) => ({
  required_version: { enabled: true, android, ios: 99, condition },
});
const countries = (...allowed_country_codes: string[]) => ({
  setup_screen: { enabled: true, allowed_country_codes },
});

// The last column is the screen expected to open; undefined means that the gate lets the app go
// on.
test.each<[string, object, object, Situation, string | undefined]>([
  ['a country to choose comes first', maintenance(), countries('AT', 'DE'), {}, 'SetupScreen'],
  ['a single country is no choice', {}, countries('AT'), {}, undefined],
  ['maintenance closes the app', maintenance(), {}, {}, 'MaintenanceModeScreen'],
  ['an exempt build goes on', maintenance({ android: [23] }), {}, {}, undefined],
  [
    'a number given as text exempts nothing',
    maintenance({ android: ['23'], ios: [23] }),
    {},
    {},
    'MaintenanceModeScreen',
  ],
  ['an old build must be updated', required(24), {}, {}, 'AppOutOfDateScreen'],
  ['the required build goes on', required(23), {}, {}, undefined],
  ['a required build given as text blocks nobody', required('24'), {}, {}, undefined],
  ['a rule for members leaves guests alone', required(24, 'logged_in'), {}, {}, undefined],
  [
    'a rule for guests leaves members alone',
    required(24, 'logged_out'),
    {},
    { token: 'a' },
    undefined,
  ],
])('%s', (_what, application, auth, situation, screen) => {
  const { handleModalScreens } = startRun(application, auth, situation);
  expect(handleModalScreens()).toBe(!screen);
  expect(mockOpened).toEqual(screen ? [`marivo.auth.${screen}`] : []);
});

test('once open, the gate stays open for the run', () => {
  const { handleModalScreens } = startRun({});
  expect(handleModalScreens()).toBe(true);
  // Replaces the store without resetting the modules: the gate would now close for maintenance if
  // it looked again.
  require('~/extensions/marivo.loyalty/app/testing/createAppStore').createAppStore({
    settings: { application: maintenance() },
  });
  expect(handleModalScreens()).toBe(true);
});
