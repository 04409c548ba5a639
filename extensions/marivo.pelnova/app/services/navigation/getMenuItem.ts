/*
 * Collects from the state what a menu item needs for its look: the tab styles, the stored item
 * configuration and whether it is active.
 */
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import type { MenuItemAdditions } from '~/extensions/trellik.navigation/app/services/navigationAdditions';
import { getActiveShortcut, getNavigationItemsConfig } from '../../state/selectors';

/** Badge, title and highlight of a menu item. */
export function getMenuItem(
  state: unknown,
  shortcut?: Shortcut,
  routeName?: string,
): MenuItemAdditions {
  // Matched below as a part of the route name, not as the whole; without an active shortcut no
  // item is highlighted.
  const active = getActiveShortcut(state)?.navigationCanonicalName;
  return {
    highlightedTabs: getPelnaSettings(state, 'navigation')?.tab_styles,
    navigationItemConfig: shortcut && getNavigationItemsConfig(state)[shortcut.id],
    isActive: Boolean(active && routeName?.includes(active)),
  };
}
