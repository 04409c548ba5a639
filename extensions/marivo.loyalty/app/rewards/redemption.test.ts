/*
 * Checks the small rules around redeeming that need no screen: the order of a reward list, whether
 * a dialog asks first, the queue of activations, the countdown of a voucher, the code in a scanned
 * link and the picture of a stamp pass. The cases call the functions directly with plain records
 * and share nothing but the reward builder. The queue is the one asynchronous part, and its test
 * reads the order of events from a log.
 */
import { findPicture } from '../stamps/PointPoolImage';
import { getStampCode } from '../stamps/stampPass';
import type { Bounty } from '../state/types';
import { shouldShowConfirmationDialog } from './details/confirmation';
import { runViaPriorityQueue } from './details/runViaPriorityQueue';
import { sortBountiesByReachability } from './lists/sortBountiesByReachability';
import { splitCountdown } from './vouchers/useVoucherCountdown';

/**
 * The name repeats the id, so a case needs to give just the fields that its rule looks at.
 */
const reward = (id: string, fields: Partial<Bounty> = {}): Bounty => ({ id, name: id, ...fields });

test('the nearest rewards come first, in their order, without used ones', () => {
  const sorted = sortBountiesByReachability([
    reward('half', { needed_points: 100, cr_points: 50 }),
    reward('used', { single_use: true, redeem_count: 1, is_redeemable: true }),
    reward('free', { needed_points: 0 }),
    reward('near', { needed_points: 100, cr_points: 90 }),
    reward('ready', { needed_points: 100, is_redeemable: true }),
  ]);
  // Two rewards count as infinitely near: "free" costs nothing and "ready" is redeemable. Their
  // tie keeps the order of the input. Then come 90/100 = 0.9 and 50/100 = 0.5, while "used" is
  // dropped although it is redeemable.
  expect(sorted.map(({ id }) => id)).toEqual(['free', 'ready', 'near', 'half']);
});

// For "points_consumed" a price alone doesn't ask; the reward must consume the points as well.
test.each<[Partial<Bounty>, boolean]>([
  [{}, true],
  [{ is_activated: true }, false],
  [{ show_confirmation_dialog: 'never' }, false],
  [{ show_confirmation_dialog: 'points_consumed', needed_points: 5 }, false],
  [{ show_confirmation_dialog: 'points_consumed', needed_points: 5, consume_points: true }, true],
])('the reward %j asks first: %p', (fields, asks) => {
  expect(shouldShowConfirmationDialog(reward('1', fields))).toBe(asks);
});

test('activations run one at a time, also after a failure', async () => {
  const log: string[] = [];
  const run = (name: string, result: Promise<unknown>) =>
    new Promise<void>((resolve) => {
      runViaPriorityQueue({
        job() {
          log.push(`${name} starts`);
          return result;
        },
        // Resolving here and not in the job makes the test wait until both outcomes are in the
        // log.
        notifier({ success }) {
          log.push(`${name} ${success ? 'done' : 'failed'}`);
          resolve();
        },
      });
    });
  // Rejects after 10 ms, while the second result is ready at once. Without the queue "second
  // starts" would come before "first failed".
  const failure = new Promise((_, reject) => setTimeout(() => reject(new Error('no route')), 10));
  await Promise.all([run('first', failure), run('second', Promise.resolve())]);
  expect(log).toEqual(['first starts', 'first failed', 'second starts', 'second done']);
});

// 86400 seconds are one full day and leave nothing for the clock; one second less gives 23 hours
// and 59:59. Whole hours are counted apart from the clock, which holds minutes and seconds.
test.each([
  [90, { days: 0, hours: 0, clock: '01:30' }],
  [86400, { days: 1, hours: 0, clock: '00:00' }],
  [86399, { days: 0, hours: 23, clock: '59:59' }],
])('%p seconds of a voucher read %j', (seconds, parts) => {
  expect(splitCountdown(seconds)).toEqual(parts);
});

// The code counts when a slash closes it and nothing follows that slash.
test.each([
  ['https://club.example/c/at/code/K-12/', 'K-12'],
  ['https://club.example/c/at/code/K-12', undefined],
  ['https://club.example/c/at/code/K-12/more/', undefined],
])('the scanned link %s holds the stamp code %p', (link, code) => {
  expect(getStampCode(link)).toBe(code);
});

// Both ends of a range belong to it: 4 still gives "few", 5 gives "many", and 10 lies in neither.
// Pictures without ranges are picked by their index, so 1 gives the second.
test('the picture of a pass fits the stamps, by range or by place', () => {
  const ranges = [
    { display_from: 0, display_until: 4, image: 'few' },
    { display_from: 5, display_until: 9, image: 'many' },
  ];
  expect([4, 5, 10].map((points) => findPicture(ranges, points))).toEqual([
    'few',
    'many',
    undefined,
  ]);
  expect(findPicture([{ image: 'none' }, { image: 'one' }], 1)).toBe('one');
});
