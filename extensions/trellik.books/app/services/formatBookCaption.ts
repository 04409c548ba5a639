import type { Book } from '../state/types';

export function formatBookCaption(
  { author, price }: Partial<Book>,
  separator = '    •   ',
): string {
  // An amount and its currency stay on one line.
  const amount = price ? String(price).replaceAll(' ', '\u00a0') : '';
  return author && amount ? author + separator + amount : author || amount;
}
