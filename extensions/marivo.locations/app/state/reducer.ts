/*
 * Combines stored resources, keyed lists and three small values into one slice that is saved and
 * restored under `ext()`. The lists are told apart by schema and tag, and within each by a key
 * worked out from the request's query. Selectors must build the same key to find a list again.
 */
import { combineReducers, type UnknownAction } from 'redux';
import type { PermissionResult } from '~/platform/device/permissions';
import { forceStateRehydration, save } from '~/platform/persistence';
import { byParam, collection, keyed, storage } from '~/platform/resource-store';
import {
  CATEGORIES_SCHEMA,
  ext,
  IMAGE_ATTACHMENTS_SCHEMA,
  PLACES_OVERVIEW_SCHEMA,
  PLACES_SCHEMA,
  VIDEO_ATTACHMENTS_SCHEMA,
} from '../const';
import { hasLocationChanged } from '../services/position';
import {
  SET_CURRENT_POS,
  UPDATE_CURRENT_LOCATION_,
  UPDATE_LOCATION_PERMISSION,
  UPDATE_SECOND_PROMPT,
} from './actionTypes';
import { byPlacesRequest } from './collectionKeys';
import type { StoredPosition } from './types';

/** Of these members an action has those that belong to it. */
type Action = UnknownAction & {
  payload?: string;
  permission?: PermissionResult;
  secondPrompt?: boolean;
  location?: StoredPosition;
};

export interface LocationPermission {
  /** The last answer; absent until the member was asked. */
  permission?: PermissionResult;
  /** Whether a repeated refusal has been talked about. */
  secondPrompt: boolean;
}

/**
 * Starts as an empty object and becomes a string with the first payload, so readers have to expect
 * both.
 */
const currentPos = (state: string | object = {}, { type, payload }: Action): string | object =>
  type === SET_CURRENT_POS && payload !== undefined ? payload : state;

function permissionStatus(
  state: LocationPermission = { permission: undefined, secondPrompt: false },
  { type, permission, secondPrompt }: Action,
): LocationPermission {
  // The spread keeps `secondPrompt`, so a new answer doesn't forget that the refusal has been
  // talked about.
  if (type === UPDATE_LOCATION_PERMISSION) return { ...state, permission };
  return type === UPDATE_SECOND_PROMPT ? { ...state, secondPrompt: secondPrompt === true } : state;
}

/**
 * Returns the same object unless `hasLocationChanged` reports a move, so subscribers that compare
 * by reference aren't woken by a repeated position.
 */
const currentLocation = (state: StoredPosition = {}, { type, location }: Action): StoredPosition =>
  type === UPDATE_CURRENT_LOCATION_ && location && hasLocationChanged(state, location)
    ? { ...state, ...location }
    : state;

const EXPIRY = { expirationTime: 900 };

const slice = combineReducers({
  places: storage(PLACES_SCHEMA),
  allPlaces: keyed(collection(PLACES_SCHEMA, '', EXPIRY), byPlacesRequest),
  overview: storage(PLACES_OVERVIEW_SCHEMA),
  placesOverview: keyed(collection(PLACES_OVERVIEW_SCHEMA, '', EXPIRY), byPlacesRequest),
  featuredPlaces: keyed(collection(PLACES_SCHEMA, 'featured', EXPIRY), byPlacesRequest),
  categories: storage(CATEGORIES_SCHEMA),
  images: storage(IMAGE_ATTACHMENTS_SCHEMA),
  videos: storage(VIDEO_ATTACHMENTS_SCHEMA),
  childCategories: keyed(
    collection(CATEGORIES_SCHEMA, '', { expirationTime: 7200 }),
    byParam('query', 'parent_category'),
  ),
  currentPos,
  permissionStatus,
  currentLocation,
});

save(ext());

/**
 * `ext()` has to be the same name here, in `save` and where the slice is mounted, as restored data
 * is looked up by it.
 */
export const reducer = forceStateRehydration(ext(), slice);
