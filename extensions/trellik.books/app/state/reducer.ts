/*
 * Holds the books state in three parts that share one schema: the storage, the CMS collection and
 * the collection tagged as favorites.
 */
import { combineReducers } from 'redux';
import { cmsCollection } from '~/extensions/trellik.cms/app/state/cmsCollection';
import { FAVORITES_TAG } from '~/extensions/trellik.favorites/app/const';
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { save } from '~/platform/persistence';
import { collection, storage } from '~/platform/resource-store';
import { BOOKS_SCHEMA, ext } from '../const';

// The same ext() key goes to persistence here and to sliceReader below, so the two must change
// together.
save(ext());

export const reducer = combineReducers({
  books: storage(BOOKS_SCHEMA),
  allBooks: cmsCollection(BOOKS_SCHEMA),
  favoriteBooks: collection(BOOKS_SCHEMA, FAVORITES_TAG),
});

const getModuleState = sliceReader<typeof reducer>(ext());

export const getAllBooks = (state: unknown) => getModuleState(state).allBooks;
export const getFavoriteBooks = (state: unknown) => getModuleState(state).favoriteBooks;
