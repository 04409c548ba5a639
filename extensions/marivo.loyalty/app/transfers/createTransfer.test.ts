/*
 * Plays a backend that stores a link but never answers the request for it, and expects
 * createTransfer to find the link in the list.
 */
import { SEND_POINTS_SCHEMA } from '../schemas';
import { fetchSendPointsList } from '../state/actions';
import { createTestStore } from '../testing/createTestStore';
import { createTransfer } from './createTransfer';

afterEach(() => jest.useRealTimers());

test('points whose link gets no answer are found in the list of links', async () => {
  // Shared by reference: what the POST pushes later is in the body of the next list request.
  const links: object[] = [];
  const { dispatch } = createTestStore(() => ({ body: { data: links } }));
  await dispatch(fetchSendPointsList());

  jest.useFakeTimers();
  // Kept for the list requests, which still get their normal answer.
  const answer = globalThis.fetch;
  globalThis.fetch = ((url: string, options: RequestInit = {}) => {
    if (options.method !== 'POST') return answer(url, options);
    const attributes = { points: 100, link: 'https://club.example/p/1' };
    links.push({ type: SEND_POINTS_SCHEMA, id: '1', attributes });
    // Settles just by an abort, so the sender has to give up within the minute that the test lets
    // pass.
    return new Promise((_, reject) => options.signal?.addEventListener('abort', reject));
  }) as typeof fetch;
  const transfer = dispatch(createTransfer(100));
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await transfer).toMatchObject({ link: 'https://club.example/p/1' });
});
