/*
 * Draws one book as a banner row with its title, caption and picture. A press hands the whole book
 * to the caller, which decides where it leads. The shop button draws nothing for a book without
 * `buyUrl`.
 */
import { Favorite } from '~/extensions/trellik.favorites/app/components/Favorite';
import { BannerListItem } from '~/extensions/trellik.layouts/app/components/BannerListItem';
import { getImageSource } from '~/extensions/trellik.layouts/app/services/getImageSource';
import { formatBookCaption } from '../services/formatBookCaption';
import type { Book } from '../state/types';
import { LinkIconButton } from './LinkIconButton';

interface Props {
  book: Book;
  onPress: (book: Book) => void;
  hasFavoriteButton?: boolean;
}

/**
 * The mark is filed under the book's own `type`, and is left out unless the caller asks for it.
 */
export const ListBooksView = ({ book, onPress, hasFavoriteButton = false }: Props) => (
  <BannerListItem
    title={book.title}
    caption={formatBookCaption(book)}
    imageSource={getImageSource(book.image?.url)}
    numberOfLines={2}
    onPress={() => onPress(book)}
    actions={
      <>
        {hasFavoriteButton ? <Favorite item={book} schema={book.type} /> : null}
        <LinkIconButton book={book} />
      </>
    }
  />
);
