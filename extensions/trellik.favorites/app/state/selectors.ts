import { ext } from '../const';
import type { FavoriteEntry } from './actions';
import type { reducer } from './reducer';

const getModuleState = (state: any): ReturnType<typeof reducer> => state[ext()];

export const getFavoritesSchemas = (state: any) => getModuleState(state).schemas;

/** Whether records of the schema can be marked, which the menu decides. */
export const isFavoritesSchema = (state: any, schema: string): boolean =>
  getFavoritesSchemas(state)[schema] === true;

export const getFavoriteItems = (state: any) => getModuleState(state).favoriteItems;

export const getFavoriteCollection = (schema: string, state: any): FavoriteEntry[] | undefined =>
  getFavoriteItems(state)[schema];

export const isFavoriteItem = (state: any, schema: string, id: string): boolean =>
  getFavoriteCollection(schema, state)?.some((entry) => entry.id === id) ?? false;
