/*
 * Runs deleteAccount against a fake fetch that hands out a queue of statuses, one for each
 * request. The logins whose tries went unanswered are remembered in the module and outlive a
 * single test, so each case uses a login of its own, and the order of calls within a case matters.
 */
import { deleteAccount } from './deleteAccount';

/** What the backend answers to one try after the other; 0: the connection is lost. */
function answer(...statuses: number[]) {
  globalThis.fetch = jest.fn(async () => {
    const status = statuses.shift();
    if (!status) throw new TypeError('Network request failed');
    return { status, headers: new Headers(), url: '' } as Response;
  });
}

beforeEach(() => jest.spyOn(console, 'warn').mockReturnValue(undefined));
afterEach(() => jest.restoreAllMocks());

test.each([
  ['the answers were lost', [0, 0]],
  ['a server in between gave up', [504, 504]],
])('who tries again after %s hears that the account is gone', async (login, unclear) => {
  // Before, a refusal only says that the session has ended.
  for (const [statuses, outcome] of [
    [[401], 'refused'],
    [unclear, 'unknown'],
    [[500], 'failed'],
  ] as const) {
    answer(...statuses);
    expect(await deleteAccount(login)).toBe(outcome);
  }
  // The memory goes by login: the same 401 means "deleted" just for the one whose earlier tries
  // stayed unanswered.
  answer(401);
  expect(await deleteAccount('of another member')).toBe('refused');
  answer(401);
  expect(await deleteAccount(login)).toBe('deleted');
});

// A lost first try changes what a 404 means: alone it is a failure, after a 0 the account may
// already be gone.
test.each([
  [[403], 'refused'],
  [[0, 403], 'refused'],
  [[404], 'failed'],
  [[0, 404], 'refused'],
])(
  'after the answers %j only the session tells whether the account is gone',
  async (statuses, deletion) => {
    answer(...statuses);
    expect(await deleteAccount(`answered with ${statuses}`)).toBe(deletion);
  },
);

test('a network that goes before the answer is waited for, and then tells of the account', async () => {
  jest.useFakeTimers();
  answer(0, 401);
  // The queue stays in use behind a wrapper for the first call, which takes the device offline
  // before the connection is lost.
  const lose = jest.mocked(fetch).getMockImplementation()!;
  jest.mocked(fetch).mockImplementationOnce((...call) => {
    device!.set({ online: false });
    return lose(...call);
  });
  const deletion = deleteAccount('on a journey');
  // Shorter than the ten seconds after which deleteAccount stops waiting, so a second request here
  // could come from nothing but the reconnect.
  await jest.advanceTimersByTimeAsync(5000);
  expect(fetch).toHaveBeenCalledTimes(1);
  device!.set({ online: true });
  await jest.advanceTimersByTimeAsync(0);
  expect(await deletion).toBe('deleted');
  jest.useRealTimers();
});
