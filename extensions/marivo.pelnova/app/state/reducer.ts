/*
 * Keeps the extension's part of the Redux state: the modals, the network status, the active
 * shortcut, the menu items and the banners. Small reducers each own one slice, and combineReducers
 * joins them under the property names that the selectors read. It rejects a slice that turns
 * undefined, so a missing payload becomes an empty object or leaves the state as it was. Of these
 * slices, navigationItems alone is handed to the persistence module.
 */
import { combineReducers, type UnknownAction } from 'redux';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { forceStateRehydration, save } from '~/platform/persistence';
import { byParam, keyed, reference, storage } from '~/platform/resource-store';
import { ext } from '../const';
import * as actions from './actions';
import type { ModalQueue, ModalQueueEntry, NavigationItems, NetInfoStatus } from './types';

/** With the payload of the actions that a reducer knows. */
type Action<Payload = unknown> = UnknownAction & { payload?: Payload };

/**
 * Null means closed. Opening without a payload stores an empty object, so the state still differs
 * from null and the modal counts as open.
 */
function congratsModal(state: object | null = null, action: Action<object>) {
  if (action.type === actions.OPEN_CONGRATS_MODAL) return action.payload ?? {};
  return action.type === actions.INVALIDATE_CONGRATS_MODAL ? null : state;
}

/**
 * A new status replaces the old one whole; fields that the payload leaves out are not carried
 * over.
 */
function netInfoStatus(state: Partial<NetInfoStatus> | null = null, action: Action<NetInfoStatus>) {
  return action.type === actions.SET_NET_INFO_STATUS ? (action.payload ?? {}) : state;
}

function navigationActiveShortcut(
  state: Partial<Shortcut> | null = {},
  action: Action<Shortcut | null>,
) {
  // An undefined payload resets to the initial empty object, while an explicit null is stored as
  // null, so readers must cope with both.
  if (action.type !== actions.NAVIGATION_ACTIVE_SHORTCUT) return state;
  return action.payload === undefined ? {} : action.payload;
}

/**
 * Drops the leading "0." of the hexadecimal fraction. Math.random() may return exactly 0, whose
 * text "0" is empty after the cut, hence the fallback.
 */
const createQueueId = () => Math.random().toString(16).slice(2) || '0';

function modalQueue(
  state: ModalQueue = { isActive: false, queue: [] },
  action: Action<Omit<ModalQueueEntry, 'id'>>,
) {
  switch (action.type) {
    case actions.MODAL_QUEUE_ADD:
      // Without a payload there is nothing to show, and an entry holding just an id would block
      // the head of the queue.
      if (!action.payload) return state;
      return { ...state, queue: [...state.queue, { ...action.payload, id: createQueueId() }] };
    case actions.MODAL_QUEUE_REMOVE:
      // Takes off the oldest entry, whatever its id, since additions go to the end. An empty queue
      // stays empty.
      return { ...state, queue: state.queue.slice(1) };
    case actions.MODAL_QUEUE_ENABLE:
      return { ...state, isActive: true };
    case actions.MODAL_QUEUE_DISABLE:
      // Waiting entries survive the pause and are there again after the next enable.
      return { ...state, isActive: false };
    default:
      return state;
  }
}

function navigationItems(state: NavigationItems = {}, action: UnknownAction): NavigationItems {
  if (action.type === actions.SET_NAVIGATION_ITEMS_CONFIG) {
    const { payload } = action as ReturnType<typeof actions.setNavigationItemsConfig>;
    // Replaces the whole map, unlike the update below, which merges into a single item.
    return payload?.configuration ?? state;
  }
  if (action.type !== actions.UPDATE_NAVIGATION_ITEM_CONFIG) return state;
  const { payload } = action as ReturnType<typeof actions.updateNavigationItemConfig>;
  const { shortcutId, configuration } = payload;
  // Returning the same object for an empty update spares subscribers a needless change.
  if (!shortcutId || Object.keys(configuration ?? {}).length === 0) return state;
  // Merges one level deep: { hasBadge: true, title: 'A' } updated with { hasBadge: false } gives {
  // hasBadge: false, title: 'A' }. An unknown id starts a new item.
  return { ...state, [shortcutId]: { ...state[shortcutId], ...configuration } };
}

// The extension name and key here are the same pair that forceStateRehydration gets below, and the
// key is also the property name in the combined reducer. Rename them together.
save(ext(), 'navigationItems');

/**
 * Banners take two slices built on the same schema: bannerStorage for the objects and
 * bannerCollection for references, kept apart by the "key" parameter of the request.
 */
export const reducer = combineReducers({
  congratsModal,
  netInfoStatus,
  bannerStorage: storage(actions.BANNER_SCHEMA),
  bannerCollection: keyed(
    reference(actions.BANNER_SCHEMA, '', { expirationTime: 900 }),
    byParam('key'),
  ),
  navigationActiveShortcut,
  modalQueue,
  navigationItems: forceStateRehydration([ext(), 'navigationItems'], navigationItems, true),
});
