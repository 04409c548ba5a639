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
  ['answer and network were lost', [0, 0]],
  ['a server in between gave up', [504]],
])('who tries again after %s hears that the account is gone', async (login, unclear) => {
  // Before, a refusal only says that the session has ended.
  for (const statuses of [[401], unclear, [500]]) {
    answer(...statuses);
    expect(await deleteAccount(login)).toBe(false);
  }
  answer(401, 401);
  expect(await deleteAccount('of another member')).toBe(false);
  expect(await deleteAccount(login)).toBe(true);
});
