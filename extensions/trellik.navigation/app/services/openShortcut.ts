import { appActions } from '~/extensions/trellik.application/app/services/appActions';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { hasInitialParams } from '../navigators/initialParams';
import { findRoute, navigateTo, returnTo } from './navigation';
import { getNavigatorName } from './normalizeShortcuts';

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
  const first = findFirstScreen(shortcut, screen);
  return first ? returnTo(navigator, first) : navigateTo(navigator, { screen, params: {} });
}
