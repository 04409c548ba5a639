/*
 * Reads this module's slice of the store: loaded categories, the location permission and what a
 * screen has kept.
 */
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { getCollection } from '~/platform/resource-store';
import { ext } from '../const';
import type { reducer, ScreenState } from './reducer';
import type { Category } from './types';

/**
 * One shared object, so a screen that has kept nothing gets the same reference at each call and a
 * connected component sees no change.
 */
const NO_SCREEN_STATE: ScreenState = {};

const getModuleState = sliceReader<typeof reducer>(ext());

/** The categories inside another one, with their load status. */
export const getCategories = (state: unknown, parentId?: string): Category[] =>
  getCollection<Category>(getModuleState(state).childCategories[parentId ?? ''], state);

export const getLocationPermissionStatus = (state: unknown) =>
  getModuleState(state).permissionStatus;

/** What a screen has kept with `setScreenState`. */
export const getScreenState = (state: unknown, screenId?: string): ScreenState =>
  getModuleState(state).screenState[screenId ?? ''] ?? NO_SCREEN_STATE;
