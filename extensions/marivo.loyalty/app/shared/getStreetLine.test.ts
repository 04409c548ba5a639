/*
 * Checks how street and house number are joined: a number that the street already ends with is not
 * repeated, "12" gives way to a fuller "12/3", and digits within a street's name or a longer
 * number such as 112 do not count as the house number.
 */
import { getStreetLine } from './getStreetLine';

test.each([
  ['Mühlgasse', '12', 'Mühlgasse 12'],
  ['Mühlgasse 12', '12', 'Mühlgasse 12'],
  ['Mühlgasse 12/3', '12', 'Mühlgasse 12/3'],
  ['Mühlgasse 12 / 3', '12', 'Mühlgasse 12 / 3'],
  ['Mühlgasse 12a', '12', 'Mühlgasse 12a'],
  ['Mühlgasse 12 Top 3', '12', 'Mühlgasse 12 Top 3'],
  ['Mühlgasse 12', '12/3', 'Mühlgasse 12/3'],
  ['Mühlgasse 112', '12', 'Mühlgasse 112 12'],
  ['12 Main Street', '12', '12 Main Street'],
  ['Straße des 12. Februar', '12', 'Straße des 12. Februar 12'],
  ['Via 25 Aprile', '25', 'Via 25 Aprile 25'],
  ['Mühlgasse 12', '', 'Mühlgasse 12'],
  ['', '12', ''],
  // Still being typed.
  ['Mühlgasse ', '', 'Mühlgasse '],
])('street %j and number %j stand on a parcel as %j', (street, street_number, line) => {
  expect(getStreetLine({ street, street_number })).toBe(line);
});
