/*
 * Holds the menu's records and collections under one schema and registers the extension's name
 * with save. getAllMenuItems takes the collections from the slice that sliceReader finds by that
 * same name.
 */
import { combineReducers } from 'redux';
import { cmsCollection } from '~/extensions/trellik.cms/app/state/cmsCollection';
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { save } from '~/platform/persistence';
import { storage } from '~/platform/resource-store';
import { ext, MENU_SCHEMA } from '../const';

save(ext());

export const reducer = combineReducers({
  menuItems: storage(MENU_SCHEMA),
  allMenuItems: cmsCollection(MENU_SCHEMA),
});

const sliceOf = sliceReader<typeof reducer>(ext());

export const getAllMenuItems = (state: unknown) => sliceOf(state).allMenuItems;
