/*
 * Runs findLinks with all three kinds on one text per case and compares the addresses in order.
 * Dates, hours, an IBAN and a receipt number must give none, nor may digits within a web address
 * become a phone number.
 */
import { findLinks } from './findLinks';

test.each([
  ['Ruf 0316 123456 an', ['tel:0316123456']],
  ['0800 123 456 oder (0316) 12 34-56.', ['tel:0800123456', 'tel:0316123456']],
  ['0316/123456, 01 5131234', ['tel:0316123456', 'tel:015131234']],
  ['+43 316 000012, +43 (0)316 123456', ['tel:+43316000012', 'tel:+43316123456']],
  ['am 01-05-2024 um 08 00, 01 05 2024', []],
  ['IBAN AT02 0345 7320 1234 5678, Beleg 12 0345 678', []],
  ['an hallo@tesmar.example.', ['mailto:hallo@tesmar.example']],
  ['a@b.at <www.b.at/0316-123456>', ['mailto:a@b.at', 'http://www.b.at/0316-123456']],
])('finds in "%s" %j', (text, urls) => {
  expect(findLinks(text, ['url', 'email', 'phone']).map(({ url }) => url)).toEqual(urls);
});
