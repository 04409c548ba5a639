import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { ext } from '../const';
import type { Book } from '../types';

export const openBookDetails = (book: Book, params: object) =>
  navigateTo(ext('BooksDetailsScreen'), { book, ...params });
