/*
 * Holds the action types and creators for the congratulation modal, the modal queue, the
 * navigation items and the network status. Most creators only build a plain object for the caller
 * to dispatch. The network functions differ: they read the device's state, then dispatch to the
 * global store themselves, so the store must exist before they are called.
 */
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { getStore } from '~/extensions/trellik.state/app/store';
import { getNetworkState } from '~/platform/device/network';
import { find } from '~/platform/resource-store';
import { ext } from '../const';
import { getNetInfoStatus } from './selectors';
import type { ModalQueueEntry, NavigationItem, NavigationItems, NetInfoStatus } from './types';

export const OPEN_CONGRATS_MODAL = ext('OPEN_CONGRATS_MODAL');
export const INVALIDATE_CONGRATS_MODAL = ext('INVALIDATE_CONGRATS_MODAL');
export const SET_NET_INFO_STATUS = ext('SET_NET_INFO_STATUS');
export const NAVIGATION_ACTIVE_SHORTCUT = ext('NAVIGATION_ACTIVE_SHORTCUT');
export const OFFLINE_MODE = ext('OFFLINE_MODE');
export const SET_NAVIGATION_ITEMS_CONFIG = ext('SET_NAVIGATION_ITEMS_CONFIG');
export const UPDATE_NAVIGATION_ITEM_CONFIG = ext('UPDATE_NAVIGATION_ITEM_CONFIG');
export const MODAL_QUEUE_ADD = ext('MODAL_QUEUE_ADD');
export const MODAL_QUEUE_REMOVE = ext('MODAL_QUEUE_REMOVE');
export const MODAL_QUEUE_ENABLE = ext('MODAL_QUEUE_ENABLE');
export const MODAL_QUEUE_DISABLE = ext('MODAL_QUEUE_DISABLE');
export const BANNER_SCHEMA = ext('BANNER_SCHEMA');

export const openCongratsModal = (payload: unknown) => ({ type: OPEN_CONGRATS_MODAL, payload });
export const invalidateCongratsModal = () => ({ type: INVALIDATE_CONGRATS_MODAL, payload: {} });
export const setNetInfoStatus = (payload: NetInfoStatus) => ({
  type: SET_NET_INFO_STATUS,
  payload,
});
export const setNavigationActiveShortcut = (payload?: Shortcut | null) => ({
  type: NAVIGATION_ACTIVE_SHORTCUT,
  payload,
});
export const offlineModeAlert = () => ({ type: OFFLINE_MODE, payload: { offlineMode: true } });
export const setNavigationItemsConfig = (configuration: NavigationItems = {}) => ({
  type: SET_NAVIGATION_ITEMS_CONFIG,
  payload: { configuration },
});
export const updateNavigationItemConfig = (
  shortcutId: string,
  configuration: Partial<NavigationItem>,
) => ({ type: UPDATE_NAVIGATION_ITEM_CONFIG, payload: { shortcutId, configuration } });
/**
 * The caller leaves out the id, which is no part of the payload here.
 */
export const modalQueueAdd = (payload: Omit<ModalQueueEntry, 'id'>) => ({
  type: MODAL_QUEUE_ADD,
  payload,
});
export const modalQueueRemove = () => ({ type: MODAL_QUEUE_REMOVE });
export const modalQueueEnable = () => ({ type: MODAL_QUEUE_ENABLE });
export const modalQueueDisable = () => ({ type: MODAL_QUEUE_DISABLE });

/**
 * A thunk: the key tells requests of the same schema apart, and the query asks for that type.
 */
export const fetchBannerData = (key: string) => (dispatch: AppDispatch) =>
  dispatch(find(BANNER_SCHEMA, '', { key, query: { type: BANNER_SCHEMA } }));

/**
 * If reading the network fails, the promise rejects and the stored status stays as it was.
 */
async function checkNetwork(appStartTimedOut?: boolean | null) {
  const { isConnected, isInternetReachable } = await getNetworkState();
  // Reachability that isn't known yet counts as reachable: connected with null gives true,
  // connected with false gives false. A start that timed out makes the internet unavailable even
  // on a working connection.
  return getStore()!.dispatch(
    setNetInfoStatus({
      isConnected,
      isInternetReachable,
      isInternetAvailable:
        isConnected === true && isInternetReachable !== false && appStartTimedOut !== true,
      appStartTimedOut,
    }),
  );
}

/**
 * Reads the network once and stores the verdict. Whether the start timed out is decided by the
 * first true or false of a run.
 */
export function fetchNetInfoStatus(appStartTimedOut?: boolean) {
  // Read before the network is asked. With true in the store, a later call with false still passes
  // true on; while it holds null or undefined, the argument counts.
  const decided = getNetInfoStatus(getStore()!.getState())?.appStartTimedOut;
  return checkNetwork(typeof decided === 'boolean' ? decided : appStartTimedOut);
}

/** For an app that has started offline: from now on the network alone decides. */
export const recheckNetwork = () => checkNetwork(false);
