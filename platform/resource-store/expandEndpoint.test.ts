/*
 * Pins how address templates are filled: the first table gives the exact address expected, the
 * second the path values that must throw.
 */
import { expandEndpoint } from '.';

// Null and undefined drop their pair, while an empty text keeps one, as `filter%5Ba%5D=` shows.
test.each([
  ['/x/{bookId}/', { bookId: 'a/b' }, '/x/a%2Fb/'],
  ['/x/{bookId}/', { bookId: 0 }, '/x/0/'],
  [
    '/x/{?query*}',
    { query: { type: 'm.p', 'filter[a]': '', sort: null } },
    '/x/?type=m.p&filter%5Ba%5D=',
  ],
  ['/x/{?query*}', { query: { text: "it's (all) ä*" } }, '/x/?text=it%27s%20%28all%29%20%C3%A4%2A'],
  ['/x/{?query*}', { query: { text: 'half \ud83d' } }, '/x/?text=half%20%EF%BF%BD'],
  ['/x/{?query*}', { query: { sort: undefined } }, '/x/'],
  ['/x/{?query*}', undefined, '/x/'],
  ['/x/?{query*}&shop=5', { query: { permission: 'a,b' } }, '/x/?permission=a%2Cb&shop=5'],
  ['/x/?{query*}&shop=5', {}, '/x/?shop=5'],
  ['/x/', { query: { a: 1 } }, '/x/'],
])('%s with %j', (template, params, address) => {
  expect(expandEndpoint(template, params)).toBe(address);
});

// toThrow with a text looks for it within the message, so the error has to name the parameter.
test.each([undefined, null, '', '.', '..'])('the path value %j leads nowhere', (bookId) => {
  expect(() => expandEndpoint('/x/{bookId}/', { bookId })).toThrow('bookId');
});
