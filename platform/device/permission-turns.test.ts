/*
 * Queues four questions at once and checks when each is put to the system. Between them they cover
 * the ways a turn can end: by an answer, by a rejection, and by the time limit when no answer
 * comes. Fake timers stand in for the waiting, so the order of the steps and the advanced times
 * belong together.
 */
import { askInTurn } from './permission-turns';

test('a question waits for the answer to the one before, but not for one that got lost', async () => {
  jest.useFakeTimers();
  const asked: string[] = [];
  const ask = (name: string, answer: () => Promise<string>) =>
    askInTurn(() => {
      asked.push(name);
      return answer();
    });
  let allow!: (answer: string) => void;
  const first = ask('camera', () => new Promise((resolve) => (allow = resolve)));
  const failed = ask('position', () => Promise.reject(new Error('refused')));
  ask('pushes', () => new Promise(() => {}));
  const last = ask('calendar', () => Promise.resolve('granted'));
  // The rejection comes while the test still waits for `first`. Without this handler it would
  // count as unhandled.
  failed.catch(() => {});
  // Well below the limit of 5000 ms for one turn, so the open camera question still holds back the
  // others.
  await jest.advanceTimersByTimeAsync(1000);
  expect(asked).toEqual(['camera']);

  allow('granted');
  await expect(first).resolves.toBe('granted');
  await expect(failed).rejects.toThrow('refused');
  await jest.advanceTimersByTimeAsync(1000);
  expect(asked).toEqual(['camera', 'position', 'pushes']);
  // The question about pushes never gets an answer. Its turn ends after 5000 ms, and the calendar
  // follows.
  await jest.advanceTimersByTimeAsync(10_000);
  await expect(last).resolves.toBe('granted');
  jest.useRealTimers();
});
