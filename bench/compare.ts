/** Two ways to the same result. `after` runs after each turn and isn't timed. */
export interface Comparison {
  title: string;
  against: string;
  /** Ours may take at most this many times as long. */
  atMost: number;
  /** Fewer than usual, for long ones. */
  turns?: number;
  ours(): void | Promise<void>;
  theirs(): void | Promise<void>;
  after?(): void | Promise<void>;
}

export interface Result {
  title: string;
  against: string;
  atMost: number;
  /** Milliseconds of a typical turn. */
  ours: number;
  theirs: number;
}

const WARM_UP = 5;
const TURNS = 40;

declare global {
  /** Called by the script that opens the page. */
  var runComparisons: () => Promise<Result[]>;
  var gc: NodeJS.GCFunction | undefined;
}

const comparisons: Comparison[] = [];

/** Names a comparison of this file. Both sides take turns, so that a busy machine slows both. */
export const compare = (comparison: Comparison): void => {
  comparisons.push(comparison);
};

/** The quarter of the turns that the machine disturbed least speaks for all. */
const getTypical = (times: number[]) => times.sort((a, b) => a - b)[Math.floor(times.length / 4)];

async function time(side: () => void | Promise<void>, after: Comparison['after']) {
  globalThis.gc?.();
  const start = performance.now();
  await side();
  const taken = performance.now() - start;
  await after?.();
  return taken;
}

globalThis.runComparisons = async () => {
  const results: Result[] = [];
  for (const { ours, theirs, after, turns = TURNS, ...names } of comparisons) {
    const times: Record<'ours' | 'theirs', number[]> = { ours: [], theirs: [] };
    for (let turn = 0; turn < WARM_UP + turns; turn += 1) {
      const [taken, theirTime] = [await time(ours, after), await time(theirs, after)];
      if (turn < WARM_UP) continue;
      times.ours.push(taken);
      times.theirs.push(theirTime);
    }
    results.push({ ...names, ours: getTypical(times.ours), theirs: getTypical(times.theirs) });
  }
  return results;
};
