/**
 * Tells the variants of position which way a container runs, so that "v-center" need not know
 * the direction that its style sets.
 */
export const inColumn = (names: readonly string[]): readonly string[] =>
  names.includes('horizontal') ? names : ['column', ...names];

/** The same for containers that run across the screen by themselves. */
export const inRow = (names: readonly string[]): readonly string[] =>
  names.includes('vertical') || names.includes('stacked')
    ? ['column', ...names]
    : ['row', ...names];
