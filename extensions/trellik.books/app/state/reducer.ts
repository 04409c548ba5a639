import { combineReducers } from 'redux';
import { cmsCollection } from '~/extensions/trellik.cms/app/state/cmsCollection';
import { FAVORITES_TAG } from '~/extensions/trellik.favorites/app/const';
import { save } from '~/platform/persistence';
import { collection, storage } from '~/platform/resource-store';
import { BOOKS_SCHEMA, ext } from '../const';

save(ext());

export const reducer = combineReducers({
  books: storage(BOOKS_SCHEMA),
  allBooks: cmsCollection(BOOKS_SCHEMA),
  favoriteBooks: collection(BOOKS_SCHEMA, FAVORITES_TAG),
});

const getModuleState = (state: any): ReturnType<typeof reducer> => state[ext()];

export const getAllBooks = (state: any) => getModuleState(state).allBooks;
export const getFavoriteBooks = (state: any) => getModuleState(state).favoriteBooks;
