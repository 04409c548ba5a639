/*
 * Checks how typed amounts are cleaned. A dot or comma becomes the given sign, so "1.5" with a
 * comma reads "1,5", and further decimals are cut, not rounded: "3.456" gives "3.45".
 */
import { sanitizeByCurrencyFormat, sanitizeByIntegerFormat } from './sanitizeAmount';

test.each([
  ['1.5', ',', '1,5'],
  [',', ',', '0,'],
  ['.', ',', '0,'],
  ['12,345', ',', '12,34'],
  ['1,2,3', ',', '1,2'],
  ['00', ',', '0'],
  ['07', ',', '07'],
  ['1 000,5', ',', '1000,5'],
  ['', ',', ''],
  ['3.456', '.', '3.45'],
  ['1,5', '.', '1.5'],
])('"%s" with "%s" as decimal sign is the amount "%s"', (typed, delimiter, amount) => {
  expect(sanitizeByCurrencyFormat(typed, delimiter)).toBe(amount);
});

test.each([
  ['0', ''],
  ['12a3', '123'],
  ['007', '007'],
])('"%s" is the whole number "%s"', (typed, amount) => {
  expect(sanitizeByIntegerFormat(typed)).toBe(amount);
});
