import { combineReducers } from 'redux';
import { cmsCollection } from '~/extensions/trellik.cms/app/state/cmsCollection';
import { save } from '~/platform/persistence';
import { storage } from '~/platform/resource-store';
import { ext, PRODUCTS_SCHEMA } from '../const';

save(ext());

export const reducer = combineReducers({
  products: storage(PRODUCTS_SCHEMA),
  latestProducts: cmsCollection(PRODUCTS_SCHEMA),
});

export const getLatestProducts = (state: any): ReturnType<typeof reducer>['latestProducts'] =>
  state[ext()].latestProducts;
