/*
 * Checks that a caption joins author and price when both are there, and that spaces in a price
 * become non-breaking.
 */
import { formatBookCaption } from './formatBookCaption';

test.each([
  [{ author: 'Toni Brezner', price: '18,00 €' }, 'Toni Brezner    •   18,00\u00a0€'],
  [{ author: 'Toni Brezner', price: 18 }, 'Toni Brezner    •   18'],
  [{ price: '18,00 €' }, '18,00\u00a0€'],
  [{ author: 'Toni Brezner' }, 'Toni Brezner'],
  [{}, ''],
])('the caption of %o is "%s"', (book, caption) => {
  expect(formatBookCaption(book)).toBe(caption);
});
