/*
 * Checks when a reward asks for confirmation and that queued activations don't overlap. The queue
 * test writes starts and results into one log, whose order is the proof.
 */
import type { Bounty } from '../../state/types';
import { shouldShowConfirmationDialog } from './confirmation';
import { runViaPriorityQueue } from './runViaPriorityQueue';

// The first row shows that a missing setting asks. The last two differ only in consume_points: 5
// needed points alone don't ask.
test.each<[Partial<Bounty>, boolean]>([
  [{}, true],
  [{ is_activated: true }, false],
  [{ show_confirmation_dialog: 'never' }, false],
  [{ show_confirmation_dialog: 'points_consumed', needed_points: 5 }, false],
  [{ show_confirmation_dialog: 'points_consumed', needed_points: 5, consume_points: true }, true],
])('the reward %j asks first: %p', (fields, asks) => {
  expect(shouldShowConfirmationDialog({ id: '1', name: 'Strudel', ...fields })).toBe(asks);
});

test('activations run one at a time, also after a failure', async () => {
  const log: string[] = [];
  // Resolves in the notifier for failures as well, so Promise.all waits for both jobs instead of
  // rejecting.
  const run = (name: string, result: Promise<unknown>) =>
    new Promise<void>((resolve) => {
      runViaPriorityQueue({
        job() {
          log.push(`${name} starts`);
          return result;
        },
        notifier({ success }) {
          log.push(`${name} ${success ? 'done' : 'failed'}`);
          resolve();
        },
      });
    });
  // Fails only after 10 ms. The second job's promise is already resolved, so if jobs overlapped,
  // 'second starts' would be logged before 'first failed'.
  const failure = new Promise((_, reject) => setTimeout(() => reject(new Error('no route')), 10));
  await Promise.all([run('first', failure), run('second', Promise.resolve())]);
  expect(log).toEqual(['first starts', 'first failed', 'second starts', 'second done']);
});
