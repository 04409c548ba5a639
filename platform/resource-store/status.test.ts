/*
 * Checks the questions that can be put to a status: whether data is due, how a list stands, and
 * what counts as never loaded. It also covers how the status travels with copies and when two
 * values count as the same. The tables build partial statuses from one valid base.
 */
import {
  copyStatus,
  getListState,
  getStatus,
  isBusy,
  isError,
  isExpired,
  isInitialized,
  isValid,
  type LoadStatus,
  sameContent,
  sameLoaded,
  shouldRefresh,
} from '.';

const MINUTE = 60_000;
const valid: LoadStatus = { validation: 'valid', busy: false, error: false };

// The columns are the name, the status, whether data is due, and whether it is due when errors are
// ignored. Expiration times are in seconds: 900 make 15 minutes, so data 16 minutes old has
// expired and data one minute old has not.
test.each<[string, Partial<LoadStatus> | undefined, boolean, boolean]>([
  ['never loaded', undefined, true, true],
  ['valid', valid, false, false],
  ['valid for ever', { ...valid, modified: 0 }, false, false],
  [
    'not expired yet',
    { ...valid, modified: Date.now() - MINUTE, expirationTime: 900 },
    false,
    false,
  ],
  ['expired', { ...valid, modified: Date.now() - 16 * MINUTE, expirationTime: 900 }, true, true],
  [
    'loaded while the clock was ahead',
    { ...valid, modified: Date.now() + 16 * MINUTE, expirationTime: 900 },
    true,
    true,
  ],
  ['marked as expired', { ...valid, expired: true }, true, true],
  ['invalidated', { ...valid, validation: 'invalid' }, true, true],
  ['busy', { ...valid, validation: 'invalid', busy: true }, false, false],
  [
    'busy in an earlier run',
    { ...valid, validation: 'none', busy: true, restored: true },
    true,
    true,
  ],
  ['failed', { ...valid, validation: 'invalid', error: true }, false, true],
])('%s data is due: %s', (_name, status, isDue, isDueInError) => {
  const list = copyStatus(status, []);
  expect([shouldRefresh(list), shouldRefresh(list, true)]).toEqual([isDue, isDueInError]);
  // A status handed over directly counts as its own, without a list around it.
  expect(shouldRefresh(status)).toBe(isDue);
});

test.each<[string, Partial<LoadStatus> | undefined, string]>([
  ['never asked for', undefined, 'loading'],
  ['on its way', { ...valid, validation: 'none', busy: true }, 'loading'],
  ['asked for again after a failure', { ...valid, validation: 'invalid', busy: true }, 'loading'],
  ['failed', { ...valid, validation: 'invalid', error: true }, 'failed'],
  ['failed after it was empty', { ...valid, error: true }, 'failed'],
  ['loaded', valid, 'empty'],
])('a list without rows that was %s', (_name, status, state) => {
  expect(getListState(copyStatus(status, []))).toBe(state);
  expect(getListState(copyStatus(status, [1, 2]))).toBe('filled');
  // Two rows are held but none is shown, so the status decides, just as for an empty list.
  expect(getListState(copyStatus(status, [1, 2]), [])).toBe(state);
});

test.each([undefined, null, '', 'text', 5, () => 1, {}, []])('%p counts as never loaded', (x) => {
  expect([isBusy(x), isInitialized(x), isValid(x), isError(x), isExpired(x)]).not.toContain(true);
  expect(shouldRefresh(x)).toBe(true);
  expect(getStatus(x)).toBeUndefined();
});

test('a status is invisible in the data and stays with its copies', () => {
  const record = copyStatus(valid, { title: 'Emma' });
  expect(Object.keys(record)).toEqual(['title']);
  expect(JSON.stringify(copyStatus(valid, {}))).toBe('{}');
  // Spreading copies symbol keys too, so the changed copy is still valid.
  expect(isValid({ ...record, title: 'Persuasion' })).toBe(true);
  // A source without a status removes the one that the spread brought along.
  expect(isValid(copyStatus({}, { ...record }))).toBe(false);
});

test('content compares without status, loaded data with the status of every member', () => {
  const busy = { ...valid, busy: true };
  const one = { shelf: copyStatus(valid, [{ id: 1 }]) };
  const other = { shelf: copyStatus(busy, [{ id: 1 }]) };
  expect(sameContent(one, other)).toBe(true);
  expect(sameLoaded(one, other)).toBe(false);
  // A different loading time alone doesn't make loaded data differ.
  expect(sameLoaded(one, { shelf: copyStatus({ ...valid, modified: 7 }, [{ id: 1 }]) })).toBe(true);
  // Key names count even where both values are undefined.
  expect(sameContent({ a: undefined }, { b: undefined })).toBe(false);
  expect(sameContent([], {})).toBe(false);
});
