import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { invalidate, type StoredRecord } from '~/platform/resource-store';
import { ext } from '../const';
import {
  CLEAR_SCREEN_STATE,
  type Permission,
  SET_SCREEN_STATE,
  UPDATE_LOCATION_PERMISSION,
  UPDATE_SECOND_PROMPT,
} from './actionTypes';
import type { reducer, ScreenState } from './reducer';

export const updateLocationPermission = (permission: Permission) => ({
  type: UPDATE_LOCATION_PERMISSION,
  permission,
});

export const updateSecondPromptStatus = (secondPrompt: boolean) => ({
  type: UPDATE_SECOND_PROMPT,
  secondPrompt,
});

/** Keeps a screen's choices while the app runs; what was kept before is dropped. */
export const setScreenState = (screenId: string | undefined, screenState: ScreenState) => ({
  type: SET_SCREEN_STATE,
  screenId,
  screenState,
});

export const clearScreenState = (screenId: string | undefined) => ({
  type: CLEAR_SCREEN_STATE,
  screenId,
});

const sliceOf = sliceReader<typeof reducer>(ext());

/** Makes the content of every loaded category due for a reload, as after a change of language. */
export const invalidateLoadedCollections =
  () =>
  (dispatch: (action: object) => unknown, getState: () => unknown): Promise<unknown> => {
    const categories: StoredRecord[] = Object.values(sliceOf(getState())?.categories ?? {});
    const schemas = categories.map(
      ({ relationships }) => (relationships?.schema?.data as { id?: string } | undefined)?.id,
    );
    const loaded = [...new Set(schemas)].filter((schema) => schema !== undefined && schema !== '');
    return Promise.all(loaded.map((schema) => dispatch(invalidate(schema as string))));
  };
