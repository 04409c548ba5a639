/*
 * Brings the stored marks back into the store when the app starts. It collects the schemas that
 * the menu names, enables them with one action, then reads each list from the device and adds its
 * entries with the action that a press on the heart dispatches.
 */
import { getAllShortcuts } from '~/extensions/trellik.application/app/state/selectors';
import type { App } from '~/platform/app-builder';
import storage from '~/platform/device/storage';
import { type FavoriteEntry, loadFavoritesSchemas, saveFavorite } from './state/actions';

async function readFavorites(schema: string): Promise<FavoriteEntry[]> {
  try {
    return JSON.parse((await storage.getItem(schema)) ?? '[]');
  } catch {
    console.warn(`The favourites stored for ${schema} can't be read.`);
    return [];
  }
}

/** Any menu entry may name schemas whose records members can mark. */
export function appDidMount(app: App) {
  const { dispatch, getState } = app.getStore()!;
  const schemas = new Set<string>(
    getAllShortcuts(getState()).flatMap(({ settings }) => settings?.favoritesSchemas ?? []),
  );
  if (schemas.size === 0) return;
  dispatch(loadFavoritesSchemas(Object.fromEntries([...schemas].map((name) => [name, true]))));
  // The reads run side by side and nothing waits for them, so a mark made meanwhile can come
  // before the stored ones.
  for (const schema of schemas) {
    readFavorites(schema).then((entries) => {
      for (const entry of entries) dispatch(saveFavorite(entry, schema));
    });
  }
}
