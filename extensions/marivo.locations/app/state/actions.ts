/*
 * Builds the requests and plain actions that fill this part of the state. The loaders are thunks
 * that dispatch a `find`, and the query they pass is also what `getCmsCollectionKey` reads to
 * choose the list for the answer, so a changed parameter can move an answer to another list. The
 * plain creators only carry a value to the reducer.
 */
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import type { PermissionResult } from '~/platform/device/permissions';
import { find, type Scalar } from '~/platform/resource-store';
import { PLACES_OVERVIEW_SCHEMA, PLACES_SCHEMA } from '../const';
import {
  SET_CURRENT_POS,
  UPDATE_CURRENT_LOCATION_,
  UPDATE_LOCATION_PERMISSION,
  UPDATE_SECOND_PROMPT,
} from './actionTypes';
import type { StoredPosition } from './types';

type Query = Record<string, Scalar>;

/**
 * `query` is spread last, so a caller can replace the `minimal` serializer. `options` is spread
 * before `query` is set, so a query inside it would be overwritten.
 */
const loadOverview =
  (query: Query, options: object = {}) =>
  (dispatch: AppDispatch) =>
    dispatch(
      find(PLACES_OVERVIEW_SCHEMA, '', { ...options, query: { serializer: 'minimal', ...query } }),
    );

export const fetchOverviewData = (category?: string | number) => loadOverview({ category });

/** With `useQueryParamKey` the list is kept under everything that was asked for. */
export const fetchFilteredOverviewData = (
  filter?: string | null,
  query: Query = {},
  useQueryParamKey = false,
) => loadOverview({ sort: 'location', filter, ...query }, { useQueryParamKey });

export const fetchClusteredOverviewData = (query: Query) => loadOverview(query);

export const fetchPlaces =
  (id: string | number, query: Query = {}) =>
  (dispatch: AppDispatch) =>
    dispatch(find(PLACES_SCHEMA, '', { query: { id, ...query } }));

/** Remembers the part of the world that the map has loaded. */
export const setCurrentPos = (payload: string) => ({ type: SET_CURRENT_POS, payload });

export const updateLocationPermission = (permission: PermissionResult) => ({
  type: UPDATE_LOCATION_PERMISSION,
  permission,
});

export const updateSecondPromptStatus = (secondPrompt: boolean) => ({
  type: UPDATE_SECOND_PROMPT,
  secondPrompt,
});

export const updateCurrentLocation = (location: StoredPosition) => ({
  type: UPDATE_CURRENT_LOCATION_,
  location,
});
