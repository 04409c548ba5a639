/*
 * Drives the rating requests down to a mocked HTTP request: `answer` sets what the backend
 * replies, and `sentTypes` reads back which reports were posted.
 */
import { request } from '~/platform/http';

jest.mock('~/platform/http', () => ({
  ...jest.requireActual('~/platform/http'),
  request: jest.fn(),
}));
jest.mock('~/extensions/trellik.state/app/store', () => ({
  getStore: () => ({ getState: () => ({}) }),
}));

const answer = (body: unknown) =>
  (request as jest.Mock).mockResolvedValue({ json: async () => body });
/**
 * Status reads pass through the same mock, so anything but a POST is left out before the body is
 * parsed.
 */
const sentTypes = () =>
  (request as jest.Mock).mock.calls
    .filter(([, options]) => options.method === 'POST')
    .map(([, options]) => JSON.parse(options.body).type);

/** The block lasts for a run of the app, so each test starts a new one. */
const startRun = () => {
  let requests!: typeof import('./ratingRequests');
  // Inside the callback `require` runs the module again instead of taking it from the cache, so
  // its flag is false once more.
  jest.isolateModules(() => {
    requests = require('./ratingRequests');
  });
  return requests;
};

// The default `true` applies to a missing field only: `{}` gives true, while null gets past it and
// `Boolean(null)` gives false.
test.each([
  ['an open quota', { quota_reached: false }, false],
  ['a used quota', { quota_reached: true }, true],
  ['no quota', { quota_reached: null }, false],
  ['an answer without a verdict', {}, true],
])('%s', async (_case, body, expected) => {
  answer(body);
  await expect(startRun().isQuotaReached()).resolves.toBe(expected);
});

test('a member who has answered is not asked again in the same run', async () => {
  const { isQuotaReached, trackInternalFeedback } = startRun();
  answer({ quota_reached: false });
  await trackInternalFeedback();
  // The backend still answers with an open quota, so the true can only come from the block that
  // the report has set.
  await expect(isQuotaReached()).resolves.toBe(true);
  expect(sentTypes()).toEqual(['skipped_internal_feedback']);
});

test('a refused review is neither reported nor the last word', async () => {
  const { isQuotaReached, triggerAppRating } = startRun();
  (request as jest.Mock).mockClear();
  answer({ quota_reached: false });
  globalThis.device?.set({ review: false });
  await triggerAppRating();
  expect(sentTypes()).toEqual([]);
  await expect(isQuotaReached()).resolves.toBe(false);
});
