import { connectContentList } from '~/extensions/trellik.cms/app/screens/connectContentList';
import { isFavoritesSchema } from '~/extensions/trellik.favorites/app/state/selectors';
import { BOOKS_SCHEMA, ext } from '../const';
import { getAllBooks } from '../state/reducer';
import { BooksDetailsScreen } from './BooksDetailsScreen';
import { BooksListScreen } from './BooksListScreen';
import { BooksSmallListScreen } from './BooksSmallListScreen';
import { MyBooksScreen } from './MyBooksScreen';

const selectMore = (state: any) => ({ hasFavorites: isFavoritesSchema(state, BOOKS_SCHEMA) });

export const screens = {
  BooksListScreen: connectContentList(BooksListScreen, {
    styleName: ext('BooksListScreen'),
    selectCollections: getAllBooks,
    selectMore,
  }),
  BooksSmallListScreen: connectContentList(BooksSmallListScreen, {
    styleName: ext('BooksSmallListScreen'),
    selectCollections: getAllBooks,
    selectMore,
  }),
  MyBooksScreen,
  BooksDetailsScreen,
};
