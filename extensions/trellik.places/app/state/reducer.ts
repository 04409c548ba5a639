import { combineReducers } from 'redux';
import { cmsCollection } from '~/extensions/trellik.cms/app/state/cmsCollection';
import { save } from '~/platform/persistence';
import { storage } from '~/platform/resource-store';
import { ext, PLACES_SCHEMA } from '../const';

save(ext());

export const reducer = combineReducers({
  places: storage(PLACES_SCHEMA),
  allPlaces: cmsCollection(PLACES_SCHEMA),
});

export const getAllPlaces = (state: any): ReturnType<typeof reducer>['allPlaces'] =>
  state[ext()].allPlaces;
