/*
 * Checks that missing parts leave no stray commas or spaces, and that a country is not part of the
 * line.
 */
import { getFormattedAddress } from './getFormattedAddress';

test.each([
  [{ street: 'Hauptplatz 3', city_code: 8010, city: 'Graz' }, 'Hauptplatz 3, 8010 Graz'],
  [{ street: 'Hauptplatz 3', city_code: '8010', city: null }, 'Hauptplatz 3, 8010'],
  [{ city: 'Graz', country: 'AT' }, 'Graz'],
  [undefined, ''],
])('the address %j reads "%s"', (address, text) => {
  expect(getFormattedAddress(address)).toBe(text);
});
