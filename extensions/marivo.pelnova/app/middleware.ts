/*
 * Answers actions of several extensions with side effects: the notice of a lost picture, data
 * collection, tab badges and the menu item for offline times. The handlers are wrapped by
 * `before`, so they see the state as it was before the reducers took in the action.
 * SET_NAVIGATION_INITIALIZED starts the lost-picture, badge and network checks; the badge setting
 * read at that moment is kept in a module variable, which later actions consult.
 */
import type { Middleware, UnknownAction } from 'redux';
import { LOGIN, REGISTER, USER_INITIALIZED } from '~/extensions/marivo.auth/app/state/actionTypes';
import {
  getOfflineModeSettings,
  getPelnaSettings,
} from '~/extensions/marivo.auth/app/state/selectors';
import { SCREEN_VIEW } from '~/extensions/trellik.analytics/app/state/actions';
import { SET_NAVIGATION_INITIALIZED } from '~/extensions/trellik.application/app/state/actions';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { getNavInitialized } from '~/extensions/trellik.navigation/app/state/selectors';
import { hasLostPicture } from '~/platform/device/pictures';
import { showToast } from '~/platform/kit';
import { ext } from './const';
import { navigateToShortcut } from './services/links/navigateToShortcut';
import {
  initializeNavigationBadges,
  initNavigationItemsConfiguration,
  updateNotificationBadge,
  updateTimestamp,
} from './services/navigation/tabBadges';
import { enableDataCollection } from './services/optionalAnalytics';
import { OFFLINE_MODE } from './state/actions';
import { getIsInternetAvailable } from './state/selectors';

type Action = UnknownAction & { payload?: { shortcutId?: string } };

/** Does its work before the action reaches the next step, then passes the action on unchanged. */
const before =
  (work: (action: Action, getState: () => unknown) => void): Middleware =>
  ({ getState }) =>
  (next) =>
  (action) => {
    // Nothing is awaited here, and an exception would keep the action from the reducers.
    work(action as Action, getState);
    return next(action);
  };

const updateDataCollectionPermissions = before((action) => {
  if (action.type === USER_INITIALIZED) enableDataCollection();
});

/** The setting of the moment when navigation became ready decides for the rest of the run. */
let areBadgesEnabled: boolean | undefined;

const handleNavigationItemsUpdates = before((action, getState) => {
  if (action.type === SET_NAVIGATION_INITIALIZED && areBadgesEnabled === undefined) {
    // A missing setting becomes false, so undefined can only mean that navigation isn't ready yet.
    areBadgesEnabled = getPelnaSettings(getState(), 'navigation')?.tab_badges_enabled ?? false;
    // Earlier in a start the member's session isn't there yet.
    initializeNavigationBadges(getState());
  }
  // Strictly false: a login that comes before navigation is ready, while the setting is still
  // undefined, must go on to the configuration of the items.
  if (areBadgesEnabled === false) return;
  if (action.type === LOGIN || action.type === REGISTER) initNavigationItemsConfiguration();
  if (action.type === SCREEN_VIEW) {
    const shortcutId = action.payload?.shortcutId ?? '';
    updateNotificationBadge(shortcutId, false);
    updateTimestamp(shortcutId);
  }
});

/**
 * Does nothing unless the setting is on and names a menu item; both offline handlers rely on this
 * check.
 */
function openOfflineShortcut(state: unknown) {
  const { enabled, shortcutId } = getOfflineModeSettings(state);
  if (enabled && shortcutId) navigateToShortcut({ shortcutIds: [shortcutId] });
}

const offlineDetectionMiddleware = before((action, getState) => {
  if (action.type !== SET_NAVIGATION_INITIALIZED) return;
  // Anything but true counts as no network, also a status that isn't known yet.
  if (getIsInternetAvailable(getState()) !== true) openOfflineShortcut(getState());
});

/**
 * The navigation check can stand here but not in the handler above, which runs before the reducers
 * have taken in SET_NAVIGATION_INITIALIZED.
 */
const offlineActionMiddleware = before((action, getState) => {
  if (action.type === OFFLINE_MODE && getNavInitialized(getState())) {
    openOfflineShortcut(getState());
  }
});

const reportLostPicture = before((action) => {
  if (action.type !== SET_NAVIGATION_INITIALIZED) return;
  // The action goes on without waiting for the answer, so the toast may come later.
  hasLostPicture().then(
    (isLost) => isLost && showToast(I18n.t(ext('lostPictureMessage')), 'long'),
    () => console.warn('Nobody knows whether a picture was lost'),
  );
});

/**
 * Redux passes an action through in this order, so the badges are handled before the offline item
 * is opened.
 */
export const middleware = [
  reportLostPicture,
  updateDataCollectionPermissions,
  handleNavigationItemsUpdates,
  offlineDetectionMiddleware,
  offlineActionMiddleware,
];
