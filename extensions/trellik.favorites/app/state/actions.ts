import { clear, find } from '~/platform/resource-store';
import { ext, FAVORITES_TAG } from '../const';

export const LOAD_FAVORITES_SCHEMAS = ext('LOAD_FAVORITES_SCHEMAS');
export const SAVE_FAVORITE_ITEM = ext('SAVE_FAVORITE_ITEM');
export const DELETE_FAVORITE_ITEM = ext('DELETE_FAVORITE_ITEM');

export interface FavoriteEntry {
  id: string;
  /** When the member marked it, in milliseconds. */
  timestamp: number;
}

export const loadFavoritesSchemas = (favoritesSchemas: Record<string, true>) => ({
  type: LOAD_FAVORITES_SCHEMAS,
  favoritesSchemas,
});

export const saveFavorite = (data: FavoriteEntry, schema: string) => ({
  type: SAVE_FAVORITE_ITEM,
  data,
  schema,
});

export const deleteFavorite = (id: string, schema: string) => ({
  type: DELETE_FAVORITE_ITEM,
  id,
  schema,
});

/** Loads the marked records of a schema; without any, empties what was loaded before. */
export const fetchFavoritesData = (
  schema: string,
  favorites?: readonly FavoriteEntry[],
  options: object = {},
  tag = FAVORITES_TAG,
) =>
  favorites?.length
    ? find(schema, tag, {
        ...options,
        // Without a limit the server gives the first few of them.
        query: {
          'filter[id]': favorites.map(({ id }) => id).join(','),
          'page[limit]': favorites.length,
        },
      })
    : clear(schema, tag);
