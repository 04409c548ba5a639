/*
 * Keeps the photo records and their collections in the store and gives access to the collections.
 * Saving and reading use the same ext() key, so a change must touch both.
 */
import { combineReducers } from 'redux';
import { cmsCollection } from '~/extensions/trellik.cms/app/state/cmsCollection';
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { save } from '~/platform/persistence';
import { storage } from '~/platform/resource-store';
import { ext, PHOTOS_SCHEMA } from '../const';

save(ext());

export const reducer = combineReducers({
  photos: storage(PHOTOS_SCHEMA),
  allPhotos: cmsCollection(PHOTOS_SCHEMA),
});

const sliceOf = sliceReader<typeof reducer>(ext());

export const getAllPhotos = (state: unknown) => sliceOf(state).allPhotos;
