import { appActions } from '~/extensions/trellik.application/app/services/appActions';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { navigateTo } from './navigation';
import { getNavigatorName } from './normalizeShortcuts';

/** What a press on a menu item does: the shortcut's app action, or its stack at the first screen. */
export function openShortcut(shortcut: Shortcut) {
  const action = shortcut.action ? appActions[shortcut.action] : undefined;
  if (typeof action === 'function') return action(shortcut);
  return navigateTo(getNavigatorName(shortcut), {
    screen: shortcut.screens?.[0]?.canonicalName,
    params: {},
  });
}
