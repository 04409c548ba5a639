/*
 * Reads the extension's slice for the components, so that they need not know how the store is laid
 * out. The selectors go through sliceOf, which is typed by the reducer, so a renamed slice shows
 * up here as a type error. Two of them derive a value from another selector instead of reading the
 * slice again.
 */
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { getOne } from '~/platform/resource-store';
import { ext } from '../const';
import type { reducer } from './reducer';
import type { Banner, ModalQueue, NavigationItems } from './types';

type State = unknown;

const sliceOf = sliceReader<typeof reducer>(ext());

export const getNetInfoStatus = (state: State) => sliceOf(state).netInfoStatus;
/**
 * Undefined until a first status has been stored, so "not known yet" can be told from false.
 */
export const getIsInternetAvailable = (state: State) =>
  getNetInfoStatus(state)?.isInternetAvailable;
export const getCongratsModalData = (state: State) => sliceOf(state).congratsModal;
export const getActiveShortcut = (state: State) => sliceOf(state).navigationActiveShortcut;
/**
 * The collection holds a reference for the key, and getOne needs the whole state besides, because
 * the banner itself lies in another slice.
 */
export const getBannerByKey = (state: State, key: string) =>
  getOne<Banner>(sliceOf(state).bannerCollection[key], state);
export const getModalQueue = (state: State): ModalQueue => sliceOf(state).modalQueue;
export const isGlobalModalOpen = (state: State) => {
  const { isActive, queue } = getModalQueue(state);
  // Both conditions count: two waiting modals in a paused queue give false, and so does an active
  // queue that is empty.
  return isActive && queue.length > 0;
};
export const getNavigationItemsConfig = (state: State): NavigationItems =>
  sliceOf(state).navigationItems;
