/*
 * Shows the list of `BooksListScreen` as compact rows. Only the layout is replaced: the schema and
 * the way to the details are inherited, and loading and refreshing come from the same base. The
 * left subtitle takes author and price together, or nothing.
 */
import { Dimensions } from 'react-native';
import { ext as application } from '~/extensions/trellik.application/app/const';
import { Favorite } from '~/extensions/trellik.favorites/app/components/Favorite';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { CompactListLayout } from '~/extensions/trellik.layouts/app/components/CompactListLayout';
import { hasLargeText, View } from '~/platform/kit';
import { LinkIconButton } from '../components/LinkIconButton';
import { BOOKS_SCHEMA } from '../const';
import { formatBookCaption } from '../services/formatBookCaption';
import type { Book } from '../state/types';
import { BooksListScreen } from './BooksListScreen';

/** On narrower phones an author and a price have no room beside each other. */
const NARROW = 360;

/** A price alone doesn't stand where the author would. */
function subtitleLeftResolver(book: Book) {
  if (!book.author) return '';
  // Asked for each row, so a changed window width or text size counts at the next drawing. At 320
  // wide the parts are joined by a line break; at 390 with normal text the caption's default
  // separator is used.
  const hasRoom = Dimensions.get('window').width >= NARROW && !hasLargeText();
  return formatBookCaption(book, hasRoom ? undefined : '\n');
}

/**
 * Stands outside the class because it needs nothing from the instance, and so stays the same
 * function between renders.
 */
const renderActions = (book: Book) => (
  <View styleName="horizontal v-center">
    <Favorite item={book} schema={BOOKS_SCHEMA} />
    <LinkIconButton book={book} />
  </View>
);

/** The same books in small rows. */
export class BooksSmallListScreen extends BooksListScreen {
  /**
   * The load properties are spread after `onPress` and before the empty state: they would win over
   * the former and lose to the latter if names met.
   */
  override renderList(data: Book[]) {
    return (
      <CompactListLayout
        data={data}
        imageUrlResolver="image.url"
        titleResolver="title"
        subtitleLeftResolver={subtitleLeftResolver}
        renderActions={renderActions}
        onPress={this.openDetailsScreen}
        {...this.getLoadProps()}
        emptyStateIconName="error"
        emptyStateMessage={I18n.t(application('preview.noContentErrorMessage'))}
        emptyStateAction={this.refreshData}
      />
    );
  }
}
