/*
 * Builds the Redux store from the `reducer`, `middleware` and `enhancers` exports of the
 * extensions. `createStore` collects the reducers, orders the middleware by priority and hands
 * both to Redux. `getStore` goes through the app object that `keepApp` holds, so it finds a store
 * only once the start hook has set one.
 */
import {
  applyMiddleware,
  combineReducers,
  compose,
  type Reducer,
  createStore as reduxCreateStore,
  type Store,
  type StoreEnhancer,
} from 'redux';
import { thunk } from 'redux-thunk';
import {
  type App,
  assertNotEmpty,
  extractFlattenedNamedExports,
  extractNamedExports,
  priorities,
  prioritizeItems,
  setPriority,
} from '~/platform/app-builder';
import { createResourceMiddleware, withResources } from '~/platform/resource-store';
import { getApp } from './getApp';

/** The store, for code outside components; null before the first start hook. */
export const getStore = () => getApp()?.getStore() ?? null;

/** One store for the whole app, put together from what the extensions export. */
export function createStore(app: App): Store {
  const extensions = app.getExtensions();
  const reducers: Record<string, Reducer> = {};
  for (const [name, reducer] of Object.entries(extractNamedExports(extensions, 'reducer'))) {
    // An extension may export a plain object here, as `trellik.sub-navigation` does; it gets no
    // slice and does not count for the check below.
    if (typeof reducer === 'function') reducers[name] = reducer;
  }
  assertNotEmpty(reducers, 'At least one reducer must be available in order to create the store.');

  const [call, status] = createResourceMiddleware();
  // Thunk has the priority INIT, so that the middleware behind it meets actions and not functions.
  const middleware = prioritizeItems([
    setPriority(thunk, priorities.INIT),
    setPriority(call, priorities.NETWORKING),
    setPriority(status, priorities.NETWORKING),
    ...extractFlattenedNamedExports(extensions, 'middleware'),
  ]);
  const enhancers = extractFlattenedNamedExports(extensions, 'enhancers');

  // `compose` works from right to left: the extensions' enhancers wrap a store creator that
  // already has the middleware.
  return reduxCreateStore(
    withResources(combineReducers(reducers), { useModificationCache: false }),
    compose<StoreEnhancer>(...enhancers, applyMiddleware(...middleware)),
  );
}
