/*
 * Lists books on top of the general content list, adding only the schema, the look of a row and
 * the way to a book's details. The small list derives from it and replaces the layout.
 */
import {
  CmsListScreen,
  type CmsListScreenProps,
} from '~/extensions/trellik.cms/app/screens/CmsListScreen';
import { ListBooksView } from '../components/ListBooksView';
import { BOOKS_SCHEMA } from '../const';
import { openBookDetails } from '../services/openBookDetails';
import type { Book } from '../state/types';

export interface BooksListScreenProps extends CmsListScreenProps {
  /** Whether books can be marked as favourites. */
  hasFavorites: boolean;
}

export class BooksListScreen extends CmsListScreen<BooksListScreenProps> {
  constructor(props: BooksListScreenProps) {
    super(props);
    // Spreads the state that the base constructor has set, so that only `schema` changes.
    this.state = { ...this.state, schema: BOOKS_SCHEMA };
  }

  /**
   * Handed on as a bare function although it reads `this.props`, so it has to be bound to the
   * instance.
   */
  openDetailsScreen(book: Book) {
    openBookDetails(book, {
      hasFavoriteButton: this.props.hasFavorites,
      analyticsPayload: { itemId: book.id, itemName: book.title },
    });
  }

  override renderRow(book: Book) {
    return (
      <ListBooksView
        book={book}
        onPress={this.openDetailsScreen}
        hasFavoriteButton={this.props.hasFavorites}
      />
    );
  }
}
