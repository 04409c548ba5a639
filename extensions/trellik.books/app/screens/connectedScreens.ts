/*
 * Connects the two book lists to the store through connectContentList. Both read the same allBooks
 * collection and the same hasFavorites flag, so they show the same state and differ only in the
 * component and its style name.
 */
import { connectContentList } from '~/extensions/trellik.cms/app/screens/connectContentList';
import { isFavoritesSchema } from '~/extensions/trellik.favorites/app/state/selectors';
import { BOOKS_SCHEMA, ext } from '../const';
import { getAllBooks } from '../state/reducer';
import * as list from './BooksListScreen';
import * as smallList from './BooksSmallListScreen';

const selectMore = (state: unknown) => ({ hasFavorites: isFavoritesSchema(state, BOOKS_SCHEMA) });

export const BooksListScreen = connectContentList(list.BooksListScreen, {
  styleName: ext('BooksListScreen'),
  selectCollections: getAllBooks,
  selectMore,
});

export const BooksSmallListScreen = connectContentList(smallList.BooksSmallListScreen, {
  styleName: ext('BooksSmallListScreen'),
  selectCollections: getAllBooks,
  selectMore,
});
