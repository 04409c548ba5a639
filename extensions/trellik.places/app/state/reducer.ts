/*
 * Holds the extension's part of the store: the places themselves and the collections of them. The
 * extension is also registered for persistence when this module loads.
 */
import { combineReducers } from 'redux';
import { cmsCollection } from '~/extensions/trellik.cms/app/state/cmsCollection';
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { save } from '~/platform/persistence';
import { storage } from '~/platform/resource-store';
import { ext, PLACES_SCHEMA } from '../const';

save(ext());

export const reducer = combineReducers({
  places: storage(PLACES_SCHEMA),
  allPlaces: cmsCollection(PLACES_SCHEMA),
});

const sliceOf = sliceReader<typeof reducer>(ext());

/**
 * Returns the collections, not a list of places.
 */
export const getAllPlaces = (state: unknown) => sliceOf(state).allPlaces;
