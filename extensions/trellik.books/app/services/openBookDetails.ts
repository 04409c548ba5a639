/*
 * Navigates to the book details screen; params are spread last, so a book in them wins.
 */
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { ext } from '../const';
import type { Book } from '../state/types';

export const openBookDetails = (book: Book, params: object) =>
  navigateTo(ext('BooksDetailsScreen'), { book, ...params });
