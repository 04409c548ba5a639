/*
 * Pins down how parseUrl fills placeholders from a member's data, in path segments and in the
 * query.
 */
import { parseUrl } from './parseUrl';

const user = {
  first_name: 'Anna',
  email: 'anna@tesmar.example',
  customer_id: 900100,
  address: { city: 'Graz' },
};

// An empty path segment vanishes with its slash: hallo/{{last_name}}/los becomes hallo/los. In the
// query a missing value turns into null, as does the number 900100. A placeholder that is only
// part of a segment stays as written, and a lone percent sign, which decodeURIComponent would
// reject, comes back unchanged.
test.each([
  ['a segment', 'https://a.example/hallo/{{first_name}}/los', 'https://a.example/hallo/Anna/los'],
  [
    'a segment without value',
    'https://a.example/hallo/{{last_name}}/los',
    'https://a.example/hallo/los',
  ],
  [
    'part of a segment',
    'https://a.example/user-{{first_name}}',
    'https://a.example/user-{{first_name}}',
  ],
  ['a nested value', 'https://a.example/?ort={{address.city}}', 'https://a.example/?ort=Graz'],
  ['a number', 'https://a.example/?id={{customer_id}}', 'https://a.example/?id=null'],
  [
    'encoded braces',
    'https://a.example/?m=%7B%7Bemail%7D%7D',
    'https://a.example/?m=anna@tesmar.example',
  ],
  ['a broken escape', 'https://a.example/100%', 'https://a.example/100%'],
])('%s', (_case, url, expected) => {
  expect(parseUrl(url, user)).toBe(expected);
});

test('without a member the query says null', () => {
  expect(parseUrl('https://a.example/?m={{email}}')).toBe('https://a.example/?m=null');
});
