/*
 * Checks the address that a Graph request asks for, and how its outcome reaches the callback: an
 * error comes first and alone, a result second. fetch is replaced for the whole file, so each test
 * sets its answer before it calls read.
 */
import { GraphRequest, GraphRequestManager } from './graph';

const fetch = jest.fn<Promise<Response>, [string]>();
globalThis.fetch = fetch as unknown as typeof globalThis.fetch;

const read = () =>
  new Promise<unknown[]>((resolve) => {
    const parameters = {
      fields: { string: 'likes.limit(1),from' },
      access_token: { string: 'a&b' },
    };
    const request = new GraphRequest('/club/posts', { parameters }, (...answer) => resolve(answer));
    new GraphRequestManager().addRequest(request).start();
  });

test('outside the demo, Facebook itself is asked', async () => {
  fetch.mockResolvedValue(new Response('{"data":[]}'));
  expect(await read()).toEqual([undefined, { data: [] }]);
  const { origin, pathname, searchParams } = new URL(fetch.mock.calls[0][0]);
  expect(`${origin}${pathname}`).toBe('https://graph.facebook.com/club/posts');
  // searchParams decodes what was sent. An unescaped "a&b" would arrive as "a" and a further
  // parameter "b".
  expect([...searchParams]).toEqual([
    ['fields', 'likes.limit(1),from'],
    ['access_token', 'a&b'],
  ]);
});

// Covers an error with status 400, a body that is no JSON despite status 200, and a fetch that
// rejects. Only a part of each message is compared.
test.each([
  ['a refusal', async () => new Response('{"error":{"code":190}}', { status: 400 }), '190'],
  ['a page in place of an answer', async () => new Response('<h1>'), 'JSON'],
  ['no network', () => Promise.reject(new Error('offline')), 'offline'],
])('%s is told as an error', async (_case, answer, text) => {
  fetch.mockImplementation(answer);
  const message = expect.stringContaining(text);
  expect(await read()).toEqual([{ errorMessage: message }]);
});
