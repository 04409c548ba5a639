import type { Book } from '../types';

export const formatBookCaption = ({ author = '', price = '' }: Partial<Book>): string =>
  author && price ? `${author}    •   ${price}` : author || price;
