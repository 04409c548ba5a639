import { toAddress } from './addresses';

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
