import { combineReducers } from 'redux';
import { cmsCollection } from '~/extensions/trellik.cms/app/state/cmsCollection';
import { save } from '~/platform/persistence';
import { storage } from '~/platform/resource-store';
import { ext, MENU_SCHEMA } from '../const';

save(ext());

export const reducer = combineReducers({
  menuItems: storage(MENU_SCHEMA),
  allMenuItems: cmsCollection(MENU_SCHEMA),
});

export const getAllMenuItems = (state: any): ReturnType<typeof reducer>['allMenuItems'] =>
  state[ext()].allMenuItems;
