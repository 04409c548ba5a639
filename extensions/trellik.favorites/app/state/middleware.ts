import type { Middleware, UnknownAction } from 'redux';
import storage from '~/platform/device/storage';
import { DELETE_FAVORITE_ITEM, SAVE_FAVORITE_ITEM } from './actions';
import { getFavoriteCollection } from './selectors';

/** Keeps the marks of each schema on the device, under the schema's name. */
export const storeFavorites: Middleware = ({ getState }) => {
  const changed = new Set<string>();

  function write() {
    for (const schema of changed) {
      const entries = getFavoriteCollection(schema, getState()) ?? [];
      storage.setItem(schema, JSON.stringify(entries)).catch(() => undefined);
    }
    changed.clear();
  }

  return (next) => (action) => {
    const result = next(action);
    const { type, schema } = action as UnknownAction & { schema: string };
    if (type === SAVE_FAVORITE_ITEM || type === DELETE_FAVORITE_ITEM) {
      // The marks read at the start arrive one by one: half a list must never replace the whole.
      if (changed.size === 0) queueMicrotask(write);
      changed.add(schema);
    }
    return result;
  };
};
