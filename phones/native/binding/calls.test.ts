/*
 * Checks two rules of a bound call: without a model it is refused unless it neither gives
 * something back nor takes a callback, and a callback runs only after the call has returned. Both
 * tests use a bare phone that mutes nothing; the first also counts its reports.
 */
import { createCalls } from './calls';

test.each([
  ['gives a promise', { hasPromise: true }, [], true],
  ['gives a value', {}, [], true],
  ['answers by a callback', { isVoid: true }, ['text', () => {}], true],
  ['is told something', { isVoid: true }, ['text'], false],
])('a call that %s and has no model', async (_, kind, args, isReported) => {
  const problems: string[] = [];
  const report = (_kind: string, message: string) => void problems.push(message);
  const { bind } = createCalls({ report, isMute: () => false });
  const call = bind({ label: 'Sheet.open', check: () => undefined, answer: undefined, ...kind });
  // The async wrapper turns a thrown error into a rejection, so calls with and without a promise
  // are awaited alike.
  const answer = (async () => call(...args))();
  if (isReported) await expect(answer).rejects.toThrow('Sheet.open has no model');
  else await expect(answer).resolves.toBeUndefined();
  expect(problems).toHaveLength(isReported ? 1 : 0);
});

test('a callback is called after the call', async () => {
  const { bind } = createCalls({ report: () => undefined, isMute: () => false });
  const answer = (done: (value: string) => void) => done('stored');
  const call = bind({ label: 'Storage.get', check: () => undefined, answer, isVoid: true });
  const done = jest.fn();
  call(done);
  expect(done).not.toHaveBeenCalled();
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(done).toHaveBeenCalledWith('stored');
});
