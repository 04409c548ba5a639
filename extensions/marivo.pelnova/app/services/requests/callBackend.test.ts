/*
 * Runs `callBackend` and `askBackend` against a replaced `fetch`, so the tests see the URL,
 * headers and body that would leave the phone. Before each test a new store supplies client 7 and
 * a login, which the call reads by itself. The cases cover how a path is filled, ids that must
 * stop a call before it is sent, headers, null in answers and the time limit.
 */
import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import { askBackend, callBackend } from './callBackend';

const send = jest.fn<Promise<Response>, [string, RequestInit]>();

beforeEach(() => {
  // A function rather than one fixed answer, because the body of a Response can be read only once.
  send.mockReset().mockImplementation(async () => new Response('{"name":"Brot","text":null}'));
  globalThis.fetch = send as unknown as typeof fetch;
  createAppStore({ appSettings: { client: '7' }, token: 'geheim' });
});

const sent = () => {
  const [url, { headers, body }] = send.mock.lastCall!;
  return { path: url.split('/api/v1')[1], headers: headers as Record<string, string>, body };
};

test('the call names client and login, and fills its path safely', async () => {
  const params = { id: 'a/../b c' };
  await callBackend('/clients/{clientId}/bounties/{id}/', { params, query: { v2: true } });
  expect(sent()).toMatchObject({
    path: '/clients/7/bounties/a%2F..%2Fb%20c/?v2=true',
    headers: { Authorization: 'Token geheim', 'Content-Type': 'application/json' },
  });
});

test.each(['..', '.', '', undefined])('the id %j leaves no endpoint', async (id) => {
  await expect(callBackend('/receipt/info/{id}/', { params: { id } })).rejects.toThrow('id');
  expect(send).not.toHaveBeenCalled();
});

test('a call for nobody has no login, and a form names its own content type', async () => {
  // Only null keeps the stored login out: undefined would take the default, which is the token in
  // the store.
  await callBackend('/users/request-otp/', { method: 'POST', token: null, body: new FormData() });
  expect(sent().headers).not.toHaveProperty('Authorization');
  expect(sent().headers).not.toHaveProperty('Content-Type');
});

test('what an answer calls null is missing', async () => {
  await expect(askBackend('/x/', { method: 'POST', body: { a: 1 } })).resolves.toStrictEqual({
    name: 'Brot',
  });
  expect(sent().body).toBe('{"a":1}');
});

test('a call that nobody answers ends', async () => {
  jest.useFakeTimers();
  send.mockImplementation(
    (_url, { signal }) =>
      new Promise((_resolve, reject) => {
        signal?.addEventListener('abort', () => reject(new Error('aborted')));
      }),
  );
  // The expectation is attached before the clock moves, so the rejection is handled when it comes.
  // Without a body the call gets the 30 seconds of ANSWER_TIMEOUT, not the upload limit.
  const ended = expect(callBackend('/x/')).rejects.toThrow();
  await jest.advanceTimersByTimeAsync(30_000);
  await ended;
  jest.useRealTimers();
});
