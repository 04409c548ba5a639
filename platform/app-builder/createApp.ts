/*
 * Builds the object that hooks and `render` functions receive: screens and themes are joined once
 * at creation, while the store starts as null and lives in the closure that its accessors share.
 */
import type { Store } from 'redux';
import { extractNamedExports, joinMembers } from './namedExports';
import type { App, Registry } from './types';

export function createApp(extensions: Registry, props: App['props']): App {
  const screens = joinMembers(extractNamedExports(extensions, 'screens'));
  const themes = joinMembers(extractNamedExports(extensions, 'themes'));
  let store: Store | null = null;
  return {
    props,
    // A getter, because a plain property would keep the null of the moment of creation after
    // `setStore`.
    get store() {
      return store;
    },
    getStore: () => store,
    setStore(created) {
      store = created;
    },
    getExtensions: () => extensions,
    getScreens: () => screens,
    getThemes: () => themes,
  };
}
