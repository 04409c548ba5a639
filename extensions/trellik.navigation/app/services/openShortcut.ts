import { appActions } from '~/extensions/trellik.application/app/services/appActions';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { NAV_APP_SCREENS_STACK } from '../const';
import { hasInitialParams } from '../navigators/initialParams';
import { openStack } from './NavigationStacks';
import { findRoute, isRouteMissing, navigateTo, returnTo } from './navigation';
import { getNavigatorName } from './normalizeShortcuts';
import { getShortcutParams } from './shortcuts';

/** The first screen of an open shortcut, while it is what a press on the shortcut would show. */
function findFirstScreen(shortcut: Shortcut, screen: string | undefined) {
  const stack = findRoute(getNavigatorName(shortcut));
  if (!screen || stack?.params?.screen !== screen || stack.state?.routes.length !== 1) return null;
  const [first] = stack.state.routes;
  const isUnchanged = first.name === screen && hasInitialParams(shortcut, first);
  return isUnchanged && !first.state ? first : null;
}

/** What a press on a menu item does: the shortcut's app action, or its stack at the first screen. */
export function openShortcut(shortcut: Shortcut) {
  const action = shortcut.action ? appActions[shortcut.action] : undefined;
  if (typeof action === 'function') return action(shortcut);
  const navigator = getNavigatorName(shortcut);
  const screen = shortcut.screens?.[0]?.canonicalName;
  // A folder that a link has opened stands away from the menu, and so do its entries.
  if (screen && isRouteMissing(navigator)) {
    const params = getShortcutParams(shortcut, screen);
    return openStack(NAV_APP_SCREENS_STACK, params, screen, { pop: false });
  }
  const first = findFirstScreen(shortcut, screen);
  return first ? returnTo(navigator, first) : navigateTo(navigator, { screen, params: {} });
}
