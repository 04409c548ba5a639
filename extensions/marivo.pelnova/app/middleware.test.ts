/*
 * Runs the whole middleware chain against a store whose state stays fixed, and counts how often
 * the menu item for offline times is opened. Each row of the table sets the network, the
 * navigation and the client's setting, dispatches one action and names the expected number of
 * calls to the mocked navigateToShortcut.
 */
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { SET_NAVIGATION_INITIALIZED } from '~/extensions/trellik.application/app/state/actions';
import { middleware } from './middleware';
import { navigateToShortcut } from './services/links/navigateToShortcut';
import { offlineModeAlert } from './state/actions';

jest.mock('./services/links/navigateToShortcut');

interface Situation {
  isOnline?: boolean;
  isReady?: boolean;
  isEnabled?: boolean;
}

/**
 * By default there is no network, no navigation yet and offline mode is on, so a row names only
 * what differs.
 */
function createApp({ isOnline = false, isReady = false, isEnabled = true }: Situation) {
  const auth = { offline_mode_settings: { enabled: isEnabled, shortcut_id: 'help' } };
  const state = {
    'marivo.auth': { extensionsettings: { auth } },
    'marivo.pelnova': { netInfoStatus: { isInternetAvailable: isOnline } },
    'trellik.navigation': { navigationInitialized: isReady },
  };
  // The reducer ignores actions, so the situation holds whatever is dispatched.
  return createStore(() => state, applyMiddleware(...middleware));
}

const ready = { type: SET_NAVIGATION_INITIALIZED };

beforeEach(() => jest.clearAllMocks());

test.each<[string, Situation, { type: string }, number]>([
  ['without network, once navigation is ready', {}, ready, 1],
  ['not with a network', { isOnline: true }, ready, 0],
  ['not where the client has switched it off', { isEnabled: false }, ready, 0],
  ['when the member chooses it', { isOnline: true, isReady: true }, offlineModeAlert(), 1],
  ['not before there is a navigation', {}, offlineModeAlert(), 0],
])('opens the menu item for offline times %s', (_, situation, action, times) => {
  createApp(situation).dispatch(action);
  expect(navigateToShortcut).toHaveBeenCalledTimes(times);
});
