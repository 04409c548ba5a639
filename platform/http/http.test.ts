/*
 * Tests `request` and the header helpers against a mocked global `fetch`. Interceptors and the
 * failure text live in the module and outlast a test, so each test that sets one has to take it
 * back before it ends.
 */
import { getHeader, registerInterceptor, request, setFailureText, setHeader } from '.';

const send = jest.fn<Promise<Response>, [string, RequestInit]>();

beforeEach(() => {
  // Builds a new response for each call, because a body can be read only once.
  send.mockReset().mockImplementation(async () => new Response('{}'));
  globalThis.fetch = send as unknown as typeof fetch;
});

test('an answer of any status resolves, a missing one rejects with a message', async () => {
  send.mockResolvedValueOnce(new Response('<html>', { status: 500 }));
  expect((await request('https://api.example/')).status).toBe(500);
  // Rejects with a bare string to show that any reason is wrapped in an error and kept as its
  // `cause`.
  send.mockRejectedValueOnce('no route');
  await expect(request('https://api.example/')).rejects.toMatchObject({
    message: 'Network request failed',
    cause: 'no route',
  });
  setFailureText(() => 'Keine Verbindung');
  send.mockRejectedValueOnce('no route');
  await expect(request('https://api.example/')).rejects.toThrow('Keine Verbindung');
  // With null the built-in message returns, which the test of hanging requests further down
  // expects.
  setFailureText(() => null);
});

test('interceptors see each request until they are unregistered and never touch the caller', async () => {
  const headers = { authorization: 'old' };
  const unregister = registerInterceptor((url, options) => {
    // Changes the headers in place. `request` hands interceptors a copy, which is why the caller's
    // record is still the old one at the end.
    setHeader(options, 'Authorization', 'new');
    return [`${url}?seen`, options];
  });
  await request('https://api.example/', { headers });
  await request('https://api.example/');
  unregister();
  await request('https://api.example/', { headers });
  // The lower-case `authorization` is replaced, not joined by a second spelling, and the request
  // without headers gets one as well.
  expect(send.mock.calls.map(([url, options]) => [url, options.headers])).toEqual([
    ['https://api.example/?seen', { Authorization: 'new' }],
    ['https://api.example/?seen', { Authorization: 'new' }],
    ['https://api.example/', { authorization: 'old' }],
  ]);
  expect(headers).toEqual({ authorization: 'old' });
});

test('a form goes out without our content type, other bodies keep theirs', async () => {
  const body = new FormData();
  await request('/', { method: 'POST', body, headers: { 'content-type': 'multipart/form-data' } });
  await request('/', { method: 'POST', body: '{}', headers: { 'Content-Type': 'x/y' } });
  expect(send.mock.calls[0][1]).toMatchObject({ body, headers: {} });
  // `toMatchObject` tolerates additional headers, so it is this check that proves the content type
  // gone.
  expect(getHeader(send.mock.calls[0][1].headers, 'Content-Type')).toBeUndefined();
  expect(getHeader(send.mock.calls[1][1].headers, 'content-type')).toBe('x/y');
});

// The second case has a limit of a minute, far beyond Jest's usual patience, so only the caller's
// signal can end it. That signal is aborted before the request starts.
test.each([
  ['the time is over', 5, undefined],
  ['the caller gives up', 60_000, AbortSignal.abort()],
])('a request that hangs ends when %s', async (_case, timeoutMs, signal) => {
  send.mockImplementation(
    (_url, options) =>
      new Promise((_resolve, reject) => {
        // An aborted signal fires no further event, so its state has to be looked at first;
        // otherwise this promise would never settle.
        if (options.signal?.aborted) reject(new Error('aborted'));
        options.signal?.addEventListener('abort', () => reject(new Error('aborted')));
      }),
  );
  await expect(request('/', { timeoutMs, signal })).rejects.toThrow('Network request failed');
});

test.each([
  ['a record', { 'X-Key': '1' }],
  ['a header set', new Headers({ 'X-Key': '1' })],
  ['pairs', [['X-Key', '1']] as [string, string][]],
  ['nothing', undefined],
])('a header is read and replaced in %s whatever its case', (_form, headers) => {
  // `headers && '1'` expects undefined in the row without headers and '1' in the others.
  expect(getHeader(headers, 'x-KEY')).toBe(headers && '1');
  const options: RequestInit = { headers };
  setHeader(options, 'x-key', '2');
  // Each form ends as a plain record, with the name spelled as in the last call: `X-Key` is gone.
  expect(options.headers).toEqual({ 'x-key': '2' });
});
