/*
 * Shows the member's favourite books. The ids come from the favourites' state, a fetch brings the
 * books for them, and the collection in this extension's own state is what gets drawn. How that
 * collection stands picks the view: a failure with a retry, an empty notice, or the list.
 */
import { useCallback, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import { ext as application } from '~/extensions/trellik.application/app/const';
import { fetchFavoritesData } from '~/extensions/trellik.favorites/app/state/actions';
import { getFavoriteItems } from '~/extensions/trellik.favorites/app/state/selectors';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { connectStyle, EmptyStateView, ListView, Screen, type Style } from '~/platform/kit';
import { getCollection, getListState, isBusy } from '~/platform/resource-store';
import { ListBooksView } from '../components/ListBooksView';
import { BOOKS_SCHEMA, ext } from '../const';
import { openBookDetails } from '../services/openBookDetails';
import { getFavoriteBooks } from '../state/reducer';
import type { Book } from '../state/types';

/**
 * Books in this list are marked already, so their details offer the mark too, where it can be
 * taken back.
 */
const openDetailsScreen = (book: Book) => openBookDetails(book, { hasFavoriteButton: true });

/** The books that the member has marked. */
export const MyBooksScreen = connectStyle(ext('MyBooksScreen'))(({ style }: { style: Style }) => {
  const dispatch = useAppDispatch();
  const favorites = useSelector(getFavoriteItems);
  // The state keeps a reference to the collection; `getCollection` turns it into the books
  // themselves.
  const books = useSelector((state: unknown) =>
    getCollection<Book>(getFavoriteBooks(state), state),
  );
  // Depends on `favorites`, so a changed mark makes a new function, and the effect below fetches
  // again. `Promise.resolve` lets `catch` work whatever the dispatch returns, and the empty
  // handler avoids an unhandled rejection.
  const load = useCallback(() => {
    // A failure shows in the collection.
    Promise.resolve(dispatch(fetchFavoritesData(BOOKS_SCHEMA, favorites[BOOKS_SCHEMA]))).catch(
      () => undefined,
    );
  }, [dispatch, favorites]);
  useEffect(load, [load]);

  const state = getListState(books);
  // Both cases replace the list entirely. Retry calls the same `load` as the effect, with the
  // current favourites.
  if (state === 'failed' || state === 'empty') {
    return (
      <Screen style={style.screen}>
        {state === 'failed' ? (
          <LoadFailedView onRetry={load} />
        ) : (
          <EmptyStateView
            icon="books"
            message={I18n.t(application('preview.noContentErrorMessage'))}
          />
        )}
      </Screen>
    );
  }
  // Reached while loading too, so books already there stay in view during another fetch, with the
  // list marked as loading.
  return (
    <Screen style={style.screen}>
      <ListView
        data={books}
        loading={state === 'loading' || isBusy(books)}
        renderRow={(book) => (
          <ListBooksView book={book} onPress={openDetailsScreen} hasFavoriteButton />
        )}
        style={style.list}
      />
    </Screen>
  );
});
