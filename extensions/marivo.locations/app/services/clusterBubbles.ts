/** The number of places; large ones are rounded down to a step. */
export function getClusterLabel(count: number, steps: readonly number[]): string {
  if (count < 2) return '1';
  const passed = steps.findLast((step) => step < count);
  return passed ? `${passed}+` : String(count);
}

/** Grows with the number of places, up to a hundred. */
export function getClusterSize(count: number) {
  const factor = 1 + Math.min(count, 999) / 100;
  const side = Math.floor(30 * factor);
  return {
    side: Math.min(side, 60),
    borderRadius: Math.floor(side / 2),
    fontSize: Math.min(Math.floor(12 * factor), 18),
  };
}
