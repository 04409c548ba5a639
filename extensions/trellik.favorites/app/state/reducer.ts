/*
 * Keeps which schemas can be marked and, for each schema, its marks in the order in which they
 * arrived. The schemas are replaced as a whole when they are loaded, while marks come and go one
 * at a time.
 */
import { combineReducers, type UnknownAction } from 'redux';
import {
  DELETE_FAVORITE_ITEM,
  type FavoriteEntry,
  LOAD_FAVORITES_SCHEMAS,
  SAVE_FAVORITE_ITEM,
} from './actions';

/** Of these members an action has those that belong to it. */
type Action = UnknownAction & {
  favoritesSchemas?: Record<string, true>;
  schema?: string;
  data?: FavoriteEntry;
  id?: string;
};
type Favorites = Record<string, FavoriteEntry[]>;

const schemas = (
  state: Record<string, true> = {},
  { type, favoritesSchemas }: Action,
): Record<string, true> => (type === LOAD_FAVORITES_SCHEMAS ? { ...favoritesSchemas } : state);

function favoriteItems(state: Favorites = {}, { type, schema = '', data, id }: Action): Favorites {
  const entries = state[schema] ?? [];
  if (type === SAVE_FAVORITE_ITEM && data) {
    const isKnown = entries.some((entry) => entry.id === data.id);
    // A second mark of the same id returns the old state, so the first timestamp and place stay.
    return isKnown ? state : { ...state, [schema]: [...entries, data] };
  }
  // Removing the last mark leaves an empty list under the schema, not a missing one.
  if (type === DELETE_FAVORITE_ITEM) {
    return { ...state, [schema]: entries.filter((entry) => entry.id !== id) };
  }
  return state;
}

export const reducer = combineReducers({ schemas, favoriteItems });
