import type { Book } from '../state/types';

export const formatBookCaption = ({ author = '', price = '' }: Partial<Book>): string =>
  author && price ? `${author}    •   ${price}` : author || price;
