/*
 * Checks which texts count as an address from outside, and which media addresses change to https
 * on iPhones. Both tables hold pairs of input and expected result.
 */
import { toAddress, toMediaAddress } from './addresses';

test.each([
  ['https://a.example/b', 'https://a.example/b'],
  ['Https://a.example', 'Https://a.example'],
  [' www.a.example/b?c=d:e ', 'http://www.a.example/b?c=d:e'],
  ['//a.example', 'http://a.example'],
  ['telefon.example', 'http://telefon.example'],
  ['localhost:8081/a', 'http://localhost:8081/a'],
  ['tel:133', 'tel:133'],
  ['mailto:a@b.example', 'mailto:a@b.example'],
  ['a.example:8081', 'http://a.example:8081'],
  ['javascript:alert(1)', undefined],
  ['javascript:1', undefined],
  [' JavaScript:alert(1)', undefined],
  ['data:text/html,x', undefined],
  ['file:///etc/hosts', undefined],
  ['at.example.bank://pay', undefined],
  ['/kurse.html', undefined],
  ['#top', undefined],
  [' ', undefined],
  [null, undefined],
])('%j means the address %s', (text, address) => {
  expect(toAddress(text)).toBe(address);
});

// Only the scheme at the start changes, not the one within the query. "localhost.a.example" has
// dots and isn't ".local", so it doesn't count as nearby.
test.each([
  ['http://a.example/b.png?c=http://d.example', 'https://a.example/b.png?c=http://d.example'],
  ['http://localhost.a.example/b.png', 'https://localhost.a.example/b.png'],
  ...[
    'https://a.example/b.png',
    'http://localhost:8787/b.png',
    'http://192.168.0.7/b.png',
    'http://mac.local:8081/b.png',
    'data:image/png;base64,http:',
  ].map((url) => [url, url]),
])('iPhones load %s from %s', (url, address) => {
  globalThis.device?.set({ os: 'ios' });
  expect(toMediaAddress(url)).toBe(address);
  globalThis.device?.set({ os: 'android' });
  expect(toMediaAddress(url)).toBe(url);
});
