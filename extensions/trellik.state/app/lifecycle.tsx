import type { ReactElement } from 'react';
import { type App, before, priorities, setPriority } from '~/platform/app-builder';
import { StoreProvider } from './components/StoreProvider';
import { keepApp } from './getApp';
import { createStore, getStore } from './store';

/** Ahead of every other hook, so that all of them find the store. */
export const appWillMount = setPriority((app: App) => {
  keepApp(app);
  app.setStore(createStore(app));
  return Promise.resolve();
}, before(priorities.INIT));

export const renderProvider = setPriority((children: ReactElement) => {
  const store = getStore();
  return store ? <StoreProvider store={store}>{children}</StoreProvider> : children;
}, priorities.STORE);
