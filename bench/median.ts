export interface Range {
  from: number;
  middle: number;
  to: number;
}

/** Of 1,000 true medians, 997 lie within so many deviations. */
const DEVIATIONS = 3;

/**
 * The median of what was measured, and the range in which the true one lies. Counting places alone
 * needs no assumption about the noise, so a few turns that took ten times as long change nothing.
 */
export function getMedian(values: readonly number[]): Range {
  const sorted = [...values].sort((a, b) => a - b);
  const last = sorted.length - 1;
  const reach = (DEVIATIONS * Math.sqrt(sorted.length)) / 2;
  return {
    from: sorted[Math.max(Math.floor(last / 2 - reach), 0)],
    middle: sorted[Math.round(last / 2)],
    to: sorted[Math.min(Math.ceil(last / 2 + reach), last)],
  };
}
