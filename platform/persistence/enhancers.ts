import type { Middleware, StoreEnhancer } from 'redux';
import { createRestoredState } from './restore';
import { startSaving } from './saving';

/** The restore happens while the store is created, so that it never overwrites anything later. */
const persist: StoreEnhancer = (createStore) => (reducer) => {
  const store = createStore(reducer, createRestoredState(reducer as never) as never);
  startSaving(store as never);
  return store;
};

export const enhancers: StoreEnhancer[] = [persist];
export const middleware: Middleware[] = [];
