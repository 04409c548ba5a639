import type { Book } from '../state/types';

export function formatBookCaption({ author, price }: Partial<Book>): string {
  // An amount and its currency stay on one line.
  const amount = price ? String(price).replaceAll(' ', '\u00a0') : '';
  return author && amount ? `${author}    •   ${amount}` : author || amount;
}
