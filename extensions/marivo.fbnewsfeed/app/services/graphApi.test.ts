/*
 * Checks that requests which never get an answer end as failures, both for the first posts and for
 * further ones.
 */
import { fetchNext, fetchPosts } from './graphApi';

jest.mock('~/extensions/trellik.state/app/getExtension', () => ({
  getExtension: () => jest.requireActual('~/platform/device/graph'),
}));

/**
 * Settles only when its signal aborts, so the time limit must come from the code under test.
 */
const silence = (_address: string, { signal }: RequestInit = {}) =>
  new Promise((_, reject) => {
    signal?.addEventListener('abort', () => reject(new Error('aborted')));
  });

test.each([
  ['posts', () => fetchPosts('club', 't')],
  ['further posts', () => fetchNext({ next: 'https://network.example/posts?after=1' })],
])('%s that never come count as failed after a while', async (_what, load) => {
  jest.useFakeTimers();
  globalThis.fetch = silence as never;
  // fetchPosts fails by rejecting, fetchNext by giving undefined; both become 'failed'.
  const outcome = load().then(
    (page) => page ?? 'failed',
    () => 'failed',
  );
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await Promise.race([outcome, 'still waiting'])).toBe('failed');
  jest.useRealTimers();
});
