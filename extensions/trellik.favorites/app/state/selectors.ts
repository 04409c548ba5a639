/*
 * Reads the favourites out of the app's state for the button, the list screen, the middleware and
 * the clearing of the device. All selectors go through one slice reader and narrow its result down
 * to a schema or a single id.
 */
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { ext } from '../const';
import type { FavoriteEntry } from './actions';
import type { reducer } from './reducer';

const getModuleState = sliceReader<typeof reducer>(ext());

export const getFavoritesSchemas = (state: unknown) => getModuleState(state).schemas;

/** Whether records of the schema can be marked, which the menu decides. */
export const isFavoritesSchema = (state: unknown, schema: string): boolean =>
  getFavoritesSchemas(state)[schema] === true;

export const getFavoriteItems = (state: unknown) => getModuleState(state).favoriteItems;

/**
 * Undefined until something of the schema has been marked, so callers bring their own fallback.
 */
export const getFavoriteCollection = (
  schema: string,
  state: unknown,
): FavoriteEntry[] | undefined => getFavoriteItems(state)[schema];

export const isFavoriteItem = (state: unknown, schema: string, id: string): boolean =>
  getFavoriteCollection(schema, state)?.some((entry) => entry.id === id) ?? false;
