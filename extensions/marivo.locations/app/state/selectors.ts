import { generateFilterKey } from '~/extensions/marivo.pelnova/app/services/generateFilterKey';
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { getCollection } from '~/platform/resource-store';
import { ext } from '../const';
import type { reducer } from './reducer';
import type { Category, OverviewPlace, Place } from './types';

type Id = string | number;

const getSlice = sliceReader<typeof reducer>(ext());

/** The lists of places by key. */
export const getPlacesCollections = (state: unknown) => getSlice(state).allPlaces;

/** The stored places by id, as the backend sent them. */
export const getStoredPlaces = (state: unknown) => getSlice(state).places;

export const getFetchedPlaces = (state: unknown, key: Id) =>
  getCollection<Place>(getSlice(state).allPlaces[key], state);

export const getFeaturedPlaces = (state: unknown, key: Id) =>
  getCollection<Place>(getSlice(state).featuredPlaces[key], state);

/** The places on the map: of a part of the world, else of a category, else of a filter. */
export function getPlacesOverview(
  state: unknown,
  categoryId?: Id | null,
  positionKey?: Id | null,
  filter?: string | null,
) {
  const key = positionKey ?? (categoryId || !filter ? categoryId : generateFilterKey(filter));
  return getCollection<OverviewPlace>(getSlice(state).placesOverview[key as string], state);
}

export const getCategories = (state: unknown, parentCategoryId?: Id) =>
  getCollection<Category>(getSlice(state).childCategories[parentCategoryId as string], state);

export const getCurrentPos = (state: unknown) => getSlice(state).currentPos;

export const getLocationPermissionStatus = (state: unknown) => getSlice(state).permissionStatus;

export const getCurrentLocation = (state: unknown) => getSlice(state).currentLocation;
