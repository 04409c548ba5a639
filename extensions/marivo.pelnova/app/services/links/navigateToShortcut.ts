/*
 * Finds the menu item that a destination names and opens it together with a suitable child. The
 * ids of the tabs are read from the live navigation state, so this works only once a tab bar is
 * mounted. Tabs are searched before the other menu items, then the children of the item found. A
 * tab is opened through its navigator, any other item on the app's screen stack. The result is
 * false when no item fits, which lets the caller try something else.
 */
import { pointsAccount } from '~/extensions/marivo.auth/app/services/pointsAccount';
import { getAllShortcuts, getShortcut } from '~/extensions/trellik.application/app/state/selectors';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { NAV_APP_SCREENS_STACK, TAB_BAR } from '~/extensions/trellik.navigation/app/const';
import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { navigateTo, navigationRef } from '~/extensions/trellik.navigation/app/services/navigation';
import { getShortcutParams } from '~/extensions/trellik.navigation/app/services/shortcuts';
import type { RouteParams } from '~/extensions/trellik.navigation/app/types';
import { getStore } from '~/extensions/trellik.state/app/store';
import { isNonEmptyArray, isNonEmptyString } from '../format/text';

interface Destination {
  shortcutIds?: string[];
  screenName?: string;
  childName?: string;
  childShortcutIds?: string[];
}

/**
 * Tabs and their children are registered under this name: 'test.news' with the id '7' gives
 * 'test.news.7'. getTabIds takes it apart again, so both must change together.
 */
const getNavigatorName = (shortcut: Shortcut) => `${shortcut.canonicalName}.${shortcut.id}`;
/**
 * The first entry of screens wins over the single screen field.
 */
const getScreen = (shortcut: Shortcut) => shortcut.screens?.[0]?.canonicalName || shortcut.screen;
/** Items that do something, such as the logout, have no screen to open. */
const isNamed = (shortcut: Shortcut, ids: string[]) =>
  ids.includes(shortcut.id) && Boolean(getScreen(shortcut));

/** Ids of the tabs in their order; nothing when the main navigation is no tab bar. */
function getTabIds(): string[] | undefined {
  // Before the container is ready there is no state to read, and the result is the same as without
  // a tab bar.
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const layout = root?.routes[0]?.state;
  if (!layout?.routeNames?.includes(TAB_BAR)) return undefined;
  const tabs = layout.routes[0]?.state?.routeNames ?? [];
  // Takes what follows the last dot, 'test.news.7' giving '7'; this relies on ids without dots.
  return tabs.map((name) => name.slice(name.lastIndexOf('.') + 1));
}

export const isTabBarShortcut = (shortcutId = '') => getTabIds()?.includes(shortcutId) ?? false;

/** The shortcuts that are open to everybody or to one of the member's statuses. */
function filterShortcutsByUserStatus(shortcuts: Shortcut[], state: unknown) {
  const groups = pointsAccount
    .getUserStatus(state)
    .map((status) => status.definition_app?.trellik_user_group_id ?? '');
  return shortcuts.filter((shortcut) => {
    // No groups means open to everybody. With groups, one shared with the member is enough.
    const allowed: { id: string }[] = shortcut.settings?.trellikAuth?.userGroups ?? [];
    return allowed.length === 0 || allowed.some((group) => groups.includes(group.id));
  });
}

function findTarget(
  { screenName, shortcutIds = [] }: Destination,
  tabIds: string[],
  state: unknown,
) {
  // An id without a known shortcut yields an empty list, which flatMap drops.
  const tabs = tabIds.flatMap((id) => getShortcut(state, id) ?? []);
  // A screen name beats the ids. Among ids the order of the tabs decides, not that of the request:
  // with the tabs news and club, ['club', 'news'] opens news.
  const tab =
    (screenName && tabs.find((shortcut) => shortcut.screen === screenName)) ||
    tabs.find((shortcut) => shortcutIds.includes(shortcut.id));
  if (tab) return { target: tab, isTab: true };
  const other = getAllShortcuts(state).find((shortcut) => isNamed(shortcut, shortcutIds));
  return { target: other, isTab: false };
}

function findChild(target: Shortcut, { childName, childShortcutIds }: Destination, state: unknown) {
  const children = target.children ?? [];
  const named = isNonEmptyString(childName)
    ? children.find((child) => child.screen === childName)
    : undefined;
  // The ids are tried only when no child was found by its screen. An undefined result is fine and
  // opens the target itself.
  if (named || !isNonEmptyArray(childShortcutIds)) return named;
  return filterShortcutsByUserStatus(children, state).find((child) =>
    isNamed(child, childShortcutIds),
  );
}

function open(
  target: Shortcut,
  child: Shortcut | undefined,
  isTab: boolean,
  params: RouteParams,
  childParams: RouteParams,
) {
  if (!isTab) {
    const shortcut = child ?? target;
    const screen = getScreen(shortcut);
    // The shortcut's own params are spread last and win over those of the caller.
    const own = { ...(child ? childParams : params), ...getShortcutParams(shortcut, screen) };
    NavigationStacks.openStack(NAV_APP_SCREENS_STACK, own, screen);
  } else if (child) {
    // In React Navigation, initial: false keeps the tab's first screen beneath the child, so that
    // going back leads there.
    navigateTo(getNavigatorName(target), {
      screen: getNavigatorName(child),
      initial: false,
      params: {
        ...params,
        screen: getScreen(child),
        params: { ...childParams, shortcut: child },
      },
    });
  } else {
    navigateTo(getNavigatorName(target), {
      screen: getScreen(target),
      params: { ...params, shortcut: target },
    });
  }
}

/** Opens a menu item, as a tab where it is one. Tells whether a navigation was started. */
export function navigateToShortcut(
  destination: Destination,
  params: RouteParams = {},
  childParams: RouteParams = {},
): boolean {
  const tabIds = getTabIds();
  if (!tabIds) {
    console.warn(`navigateToShortcut only supports by ${TAB_BAR}`);
    return false;
  }
  const state = getStore()!.getState();
  const { target, isTab } = findTarget(destination, tabIds, state);
  if (!target) {
    console.warn(
      'navigateToShortcut could not find a matching shortcut\n    with destination: ',
      destination,
    );
    return false;
  }
  // From here on the answer is true, whether or not a child was found.
  open(target, findChild(target, destination, state), isTab, params, childParams);
  return true;
}
