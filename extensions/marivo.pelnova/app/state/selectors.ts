import { getOne } from '~/platform/resource-store';
import { ext } from '../const';
import type { Banner, ModalQueue, NavigationItems, NetInfoStatus } from './types';

type State = any;

export const getNetInfoStatus = (state: State): NetInfoStatus | null => state[ext()].netInfoStatus;
export const getIsInternetAvailable = (state: State) =>
  getNetInfoStatus(state)?.isInternetAvailable;
export const getCongratsModalData = (state: State) => state[ext()].congratsModal;
export const getActiveShortcut = (state: State) => state[ext()].navigationActiveShortcut;
export const getBannerByKey = (state: State, key: string) =>
  getOne<Banner>(state[ext()].bannerCollection[key], state);
export const getModalQueue = (state: State): ModalQueue => state[ext()].modalQueue;
export const isGlobalModalOpen = (state: State) => {
  const { isActive, queue } = getModalQueue(state);
  return isActive && queue.length > 0;
};
export const getNavigationItemsConfig = (state: State): NavigationItems =>
  state[ext()].navigationItems;
