/*
 * Holds the products and their latest collections in the store, and registers the extension for
 * persistence on loading.
 */
import { combineReducers } from 'redux';
import { cmsCollection } from '~/extensions/trellik.cms/app/state/cmsCollection';
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { save } from '~/platform/persistence';
import { storage } from '~/platform/resource-store';
import { ext, PRODUCTS_SCHEMA } from '../const';

save(ext());

export const reducer = combineReducers({
  products: storage(PRODUCTS_SCHEMA),
  latestProducts: cmsCollection(PRODUCTS_SCHEMA),
});

/**
 * Bound to the extension's name, so the selector can take the whole state.
 */
const sliceOf = sliceReader<typeof reducer>(ext());

export const getLatestProducts = (state: unknown) => sliceOf(state).latestProducts;
