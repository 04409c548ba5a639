/*
 * Carries out a deep-link action and decides, by its origin, how much of it is honoured. Actions
 * from the settings run at once with their parameters untouched; the others are handed to leadTo
 * as a callback, and their screen and parameters are filtered when it runs. A permitted action
 * takes the first route that fits: modal, shortcut, web view or the app screens stack. The profile
 * form at the end has its own way in and goes straight to navigateTo.
 */
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { NAV_APP_SCREENS_STACK } from '~/extensions/trellik.navigation/app/const';
import { leadTo } from '~/extensions/trellik.navigation/app/services/leadTo';
import { openInModal } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import type { RouteParams } from '~/extensions/trellik.navigation/app/types';
import { getStore } from '~/extensions/trellik.state/app/store';
import { openInBottomModal } from '../globalModals';
import { openForeignPage } from './clubPages';
import type { DeepLinkAction } from './getDeepLinkAction';
import { navigateToShortcut } from './navigateToShortcut';
import { acceptOutsideParams, isOpenToOutside, isWebView } from './outsideTargets';
import { navigateToWebviewScreen } from './webViewUrls';

/**
 * Who wrote the target: the club in the app's settings; its backend, in pushes and messages that others
 * may try to forge; or anybody who sends a link.
 */
export type DeepLinkOrigin = 'settings' | 'outside' | 'link';

function open(action: DeepLinkAction, origin: DeepLinkOrigin) {
  if (action.handler === 'GLOBAL_MODAL') {
    // The payload is optional, and only RatingPicker is dispatched. An action with another
    // component name ends here without effect, whatever its origin.
    const { componentName = '', componentProps = {} } = action.payload ?? {};
    if (componentName === 'RatingPicker') {
      getStore()?.dispatch(openInBottomModal(componentName, componentProps));
    }
    return;
  }
  const { shortcutIds = [], screen } = action;
  // This check precedes the modal, shortcut and web view routes, so a refused screen also stops an
  // action that carries shortcut ids.
  if (origin !== 'settings' && !isOpenToOutside(screen)) {
    console.warn(`${screen} can't be opened by links and pushes`);
    return;
  }
  const accept = (params: RouteParams = {}, target?: string) =>
    origin === 'settings' ? params : acceptOutsideParams(params, target, origin === 'link');
  const props = accept(action.props, screen);
  // Kept as a function so that it runs only on the modal and web view routes: a shortcut that
  // takes the action must not trigger openForeignPage. A truthy result means that nothing more is
  // opened here.
  const leavesApp = () => origin === 'link' && isWebView(screen) && openForeignPage(props.url);
  if (action.openInModal) {
    if (!leavesApp()) openInModal(screen ?? '', props);
    return;
  }
  if (shortcutIds.length > 0) {
    const { childName, childShortcutIds = [] } = action;
    const destination = { shortcutIds, childName, childShortcutIds };
    // A falsy result falls through, which makes the action's screen the fallback for a shortcut
    // that could not be opened.
    if (navigateToShortcut(destination, props, accept(action.childProps))) return;
  }
  if (!screen) {
    console.warn('resolveDeepLinkNavigation could not\n    be execute with action: ', action);
  } else if (isWebView(screen)) {
    if (!leavesApp()) navigateToWebviewScreen(props as { url: string });
  } else {
    NavigationStacks.openStack(NAV_APP_SCREENS_STACK, props, screen);
  }
}

/**
 * The default origin is the filtered one, so a caller has to name 'settings' explicitly to skip
 * the checks.
 */
export function resolveDeepLinkNavigation(
  action: DeepLinkAction,
  origin: DeepLinkOrigin = 'outside',
) {
  if (origin === 'settings') open(action, origin);
  else leadTo(() => open(action, origin));
}

const ACCOUNT_EDIT_SCREENS = [
  'marivo.loyalty.EditProfileScreen',
  'marivo.loyalty.MaterialEditProfileScreen',
];

/** Opens the profile form that the backend has chosen for this client. */
export function navigateToAccountEditScreen(params: Record<string, unknown> = {}) {
  const settings = getPelnaSettings(getStore()?.getState(), 'loyalty');
  // Compared in lower case with the third part of each name: "materialeditprofilescreen" picks the
  // second entry. A missing or unknown setting matches neither and falls back to the first.
  const chosen = String(settings?.account_edit_screen_name ?? '').toLowerCase();
  const screen =
    ACCOUNT_EDIT_SCREENS.find((name) => name.split('.')[2].toLowerCase() === chosen) ??
    ACCOUNT_EDIT_SCREENS[0];
  navigateTo(screen, params);
}
