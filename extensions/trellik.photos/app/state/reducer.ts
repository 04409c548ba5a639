import { combineReducers } from 'redux';
import { cmsCollection } from '~/extensions/trellik.cms/app/state/cmsCollection';
import { save } from '~/platform/persistence';
import { storage } from '~/platform/resource-store';
import { ext, PHOTOS_SCHEMA } from '../const';

save(ext());

export const reducer = combineReducers({
  photos: storage(PHOTOS_SCHEMA),
  allPhotos: cmsCollection(PHOTOS_SCHEMA),
});

export const getAllPhotos = (state: any): ReturnType<typeof reducer>['allPhotos'] =>
  state[ext()].allPhotos;
