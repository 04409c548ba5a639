import { getMedian, type Range } from './median';

/** Two ways to the same result. `after` runs after each side's turn and isn't timed. */
export interface Comparison {
  title: string;
  against: string;
  /** Ours may take at most this many times as long. */
  atMost: number;
  /** Waiting counts, too, not only the work of the page's thread. */
  isWaiting?: boolean;
  ours(): void | Promise<unknown>;
  theirs(): void | Promise<unknown>;
  after?(): void | Promise<unknown>;
}

export interface Result {
  title: string;
  against: string;
  atMost: number;
  /** How many times as long ours takes: the median of the pairs, and where the true one lies. */
  ratio: Range;
  /** Milliseconds of the median turn. */
  ours: number;
  theirs: number;
  pairs: number;
}

/** Code that has hardly run yet is slower, on both sides in other ways. */
const WARM_UP_SECONDS = 2;
const FEWEST_PAIRS = 16;
/** Each look at the ratio is another chance to be misled, so there are few: after 16 pairs, 20, 25 ... */
const MORE_PAIRS = 1.25;

declare global {
  /** Milliseconds that the page's thread has worked. What others do on the machine hardly counts. */
  var getWorkTime: () => Promise<number>;
  /** Called by the script that opens the page. A comparison goes on for so long while it is unsure. */
  var runComparisons: (mostSeconds: number) => Promise<Result[]>;
  var gc: NodeJS.GCFunction | undefined;
}

const comparisons: Comparison[] = [];

/** Names a comparison of this file. */
export const compare = (comparison: Comparison): void => {
  comparisons.push(comparison);
};

type Side = Comparison['ours'];
type Clock = () => number | Promise<number>;

async function time(side: Side, clock: Clock, after?: Side) {
  globalThis.gc?.();
  const start = await clock();
  await side();
  const taken = (await clock()) - start;
  await after?.();
  return taken;
}

/** Asking for the time is work, too. */
async function getCostOf(clock: Clock) {
  const times: number[] = [];
  while (times.length < 30) times.push(await time(() => {}, clock));
  return getMedian(times).middle;
}

/**
 * Both sides take turns, each as often the first, and every pair gives a ratio of its own: what else
 * the machine does slows both. More pairs follow until it is clear on which side of the limit the
 * ratio lies.
 */
async function run(
  { ours, theirs, after, isWaiting, ...names }: Comparison,
  mostSeconds: number,
): Promise<Result> {
  const clock = isWaiting ? () => performance.now() : globalThis.getWorkTime;
  const cost = await getCostOf(clock);
  const measure = async (side: Side) => (await time(side, clock, after)) - cost;

  const times: Record<'ours' | 'theirs', number[]> = { ours: [], theirs: [] };
  const ratios: number[] = [];
  const begin = performance.now() + WARM_UP_SECONDS * 1000;
  const end = begin + mostSeconds * 1000;
  let nextLook = FEWEST_PAIRS;
  for (let pair = 0; ; pair += 1) {
    let our = pair % 2 === 0 ? await measure(ours) : undefined;
    const their = await measure(theirs);
    our ??= await measure(ours);
    if (pair === 0 || performance.now() < begin) continue;
    times.ours.push(our);
    times.theirs.push(their);
    ratios.push(our / their);
    if (ratios.length < nextLook) continue;
    nextLook = Math.ceil(nextLook * MORE_PAIRS);
    const ratio = getMedian(ratios);
    const isSure = ratio.to <= names.atMost || ratio.from > names.atMost;
    if (!isSure && performance.now() < end) continue;
    const [ourTime, theirTime] = [getMedian(times.ours).middle, getMedian(times.theirs).middle];
    return { ...names, ratio, ours: ourTime, theirs: theirTime, pairs: ratios.length };
  }
}

globalThis.runComparisons = async (mostSeconds) => {
  const results: Result[] = [];
  for (const comparison of comparisons) results.push(await run(comparison, mostSeconds));
  return results;
};
