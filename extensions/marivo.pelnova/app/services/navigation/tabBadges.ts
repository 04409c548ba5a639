/*
 * Keeps the badges of the tab bar's items in step with what the backend reports as changed. At
 * launch the resources behind the tabs are collected and sent to the backend, and its answer is
 * turned into a flat map of items, keyed by shortcut id, in the store. Each item with a resource
 * carries the time the member last looked, against which later updates are compared. When a screen
 * is seen, its badge has to be cleared and its timestamp renewed, or the next check may mark it
 * again.
 */
import {
  getClientId,
  getPelnaSettings,
  isAuthenticated,
} from '~/extensions/marivo.auth/app/state/selectors';
import {
  callBackend,
  readJson,
} from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import {
  getFirstShortcut,
  getShortcut,
} from '~/extensions/trellik.application/app/state/selectors';
import { TAB_BAR } from '~/extensions/trellik.navigation/app/const';
import { getStore } from '~/extensions/trellik.state/app/store';
import { setNavigationItemsConfig, updateNavigationItemConfig } from '../../state/actions';
import { getNavigationItemsConfig } from '../../state/selectors';
import type { NavigationItem, NavigationItems } from '../../state/types';
import { isSuccessful } from '../requests/responses';

/** The backend resources behind a screen; other screens never get a badge of their own. */
const SCREEN_RESOURCES: Readonly<Record<string, string[]>> = {
  'marivo.wendrik.CouponGridScreen': ['rewards'],
  'marivo.messaging-center.MessageList': ['messages'],
};

/**
 * Either field is enough to report a change: the flag counts at once, the timestamp only if it is
 * later than the item's own.
 */
interface ResourceUpdate {
  resource: string;
  changed?: boolean;
  timestamp?: string;
}

interface MenuItem {
  id: string;
  screen?: string;
  children?: MenuItem[];
}

const getResources = (screen = '') => SCREEN_RESOURCES[screen] ?? [];

/**
 * Empty unless the first shortcut is a tab bar, in which case there are no resources to ask for
 * and no badges to compute.
 */
function getTabs(): MenuItem[] {
  const root: MenuItem | undefined = getFirstShortcut(getStore()!.getState());
  return root?.screen === TAB_BAR ? (root.children ?? []) : [];
}

export function getShortcutsResources(): string[] {
  const collect = (items: MenuItem[]): string[] =>
    items.flatMap(({ screen, children = [] }) => [...getResources(screen), ...collect(children)]);
  // Two tabs may share a resource; the backend is asked for it once.
  return [...new Set(collect(getTabs()))];
}

function isChanged(resource: string, timestamp: string, updates: ResourceUpdate[]) {
  // Only the first update for a resource counts. An equal timestamp is no change, and neither is
  // an unreadable one, since comparing with NaN is false.
  const update = updates.find((candidate) => candidate.resource === resource);
  if (!update) return false;
  return (
    update.changed === true ||
    (Boolean(update.timestamp) && Date.parse(update.timestamp!) > Date.parse(timestamp))
  );
}

/**
 * Works from the leaves upwards, because a folder's badge depends on the items below it. The
 * result is flat: a folder and its descendants stand side by side, linked by parentShortcutId and
 * childrens.
 */
function computeItems(
  items: MenuItem[],
  current: NavigationItems,
  updates: ResourceUpdate[],
  parentShortcutId = '',
): NavigationItems {
  const result: NavigationItems = {};
  for (const { id, screen, children = [] } of items) {
    const below = computeItems(children, current, updates, id);
    const resources = getResources(screen);
    // The map below is already flat, so this list holds the ids of all descendants, not just the
    // direct children.
    const childrens = Object.keys(below);
    if (resources.length === 0 && childrens.length === 0) {
      result[id] = { ...current[id], hasBadge: false };
      continue;
    }
    // An item that has never been computed starts unmarked and counts changes from now on.
    const seen = current[id]?.timestamp;
    const hasOwnBadge =
      Boolean(seen) && resources.some((resource) => isChanged(resource, seen!, updates));
    // Starting from the stored item keeps fields set elsewhere, such as the title. The badge is
    // worked out anew, so an earlier mark goes when the updates no longer support it.
    result[id] = {
      ...current[id],
      hasBadge: hasOwnBadge || Object.values(below).some((item) => item.hasBadge),
      parentShortcutId,
      childrens,
      timestamp: seen || new Date().toISOString(),
    };
    Object.assign(result, below);
  }
  return result;
}

export function initNavigationItemsConfiguration(updates: ResourceUpdate[] = []) {
  const { dispatch, getState } = getStore()!;
  const tabs = getTabs();
  // Without a member or tabs nothing is dispatched, and the stored configuration stays as it was.
  if (!isAuthenticated(getState()) || tabs.length === 0) return;
  const current = getNavigationItemsConfig(getState()) ?? {};
  dispatch(setNavigationItemsConfig(computeItems(tabs, current, updates)));
}

/**
 * Expects the items as they were before the child's own update, which is why the child itself is
 * left out of the search.
 */
function isLastMarkedChild(id: string, item: NavigationItem, items: NavigationItems) {
  const parent = items[item.parentShortcutId ?? ''];
  return (
    parent?.hasBadge === true &&
    parent.childrens !== undefined &&
    !parent.childrens.some((child) => child !== id && items[child]?.hasBadge)
  );
}

export function updateNotificationBadge(shortcutId = '', hasBadge = false) {
  const { dispatch, getState } = getStore()!;
  const items = getNavigationItemsConfig(getState()) ?? {};
  const item = items[shortcutId];
  // Unknown items, unchanged badges and items with children are left alone; a folder's badge
  // follows from what lies below it.
  if (!item || item.hasBadge === hasBadge || item.childrens?.length) return;
  dispatch(updateNavigationItemConfig(shortcutId, { hasBadge }));
  // With "rewards" cleared and "jobs" unmarked, their folder has nothing left to show and is
  // cleared as well.
  if (isLastMarkedChild(shortcutId, item, items)) {
    dispatch(updateNavigationItemConfig(item.parentShortcutId!, { hasBadge: false }));
  }
}

export function updateTimestamp(shortcutId: string, time: Date | string = new Date()) {
  const { dispatch, getState } = getStore()!;
  const shortcut: MenuItem | undefined = getShortcut(getState(), shortcutId);
  // Without a resource there is no update that the timestamp could be compared with. An unknown
  // shortcut ends here too.
  if (getResources(shortcut?.screen).length === 0) return;
  // A string is stored as given, so it must be a date that Date.parse can read.
  const timestamp = typeof time === 'string' ? time : time.toISOString();
  dispatch(updateNavigationItemConfig(shortcutId, { timestamp }));
}

/** For a resource that the member has seen past its own screen, such as a message behind a push. */
export function markResourceSeen(resource: string) {
  const mark = ({ id, screen, children = [] }: MenuItem) => {
    // The walk goes on after a hit, since the same resource may lie behind several items.
    if (getResources(screen).includes(resource)) {
      updateNotificationBadge(id, false);
      updateTimestamp(id);
    }
    children.forEach(mark);
  };
  getTabs().forEach(mark);
}

export function updateNavigationItemTitle(shortcutId = '', title = '') {
  getStore()!.dispatch(updateNavigationItemConfig(shortcutId, { title }));
}

/** Asks the backend at launch what has changed behind the tabs since the member last looked. */
export async function initializeNavigationBadges(state: unknown) {
  if (!isAuthenticated(state)) return;
  if (!getPelnaSettings(state, 'navigation')?.tab_badges_enabled) return;
  const clientId = getClientId(state);
  if (clientId === undefined) {
    // The very first start: nothing can be new yet, but it counts from now on.
    initNavigationItemsConfiguration();
    return;
  }
  // Sent as a JSON list, such as ["messages","rewards"].
  const resources = JSON.stringify(getShortcutsResources());
  try {
    const response = await callBackend('/clients/{clientId}/resources-updates/', {
      query: { resources },
    });
    // A failed request leaves the badges and timestamps untouched, so the next successful check
    // still compares with the old times.
    if (!isSuccessful(response)) return;
    const { resources: updates } = await readJson<{ resources?: ResourceUpdate[] }>(response);
    // If the answer holds no resources field, the default empty list applies and the badges are
    // cleared.
    initNavigationItemsConfiguration(updates);
  } catch (error) {
    console.warn('Error occurred while fetching changed resources -> ', error);
  }
}
