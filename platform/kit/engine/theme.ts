/*
 * Builds the shared bundles of layout properties and variants that other entries of the style tree
 * include by name. `gutters` and `positions` generate records whose keys start with a point, the
 * form in which `applyVariants` recognises a variant. The gutters read the theme variables while
 * `engineTheme` runs, so `setThemeVariables` has to come first for a theme's own sizes to count.
 */
import { INCLUDE } from './includes';
import type { Style } from './types';
import { resolveVariable } from './variables';

export const DEFAULT_SMALL_GUTTER = 8;

/**
 * A size that the theme does not define resolves to undefined, and merging then leaves the earlier
 * margin or padding in place.
 */
const gutterSizes = {
  sm: 'smallGutter',
  md: 'mediumGutter',
  lg: 'largeGutter',
  xl: 'extraLargeGutter',
};
/**
 * The empty side gives the plain property: for `margin` and `sm` it makes `.sm-gutter` with
 * `margin`, while `Top` makes `.sm-gutter-top` with `marginTop`.
 */
const sides = ['', 'Top', 'Bottom', 'Left', 'Right', 'Horizontal', 'Vertical'];

/** "sm-gutter" to "xl-gutter-vertical", as margins or as padding. */
const gutters = (property: 'margin' | 'padding'): Style =>
  Object.fromEntries(
    Object.entries(gutterSizes).flatMap(([size, variable]) =>
      sides.map((side) => [
        `.${size}-gutter${side && `-${side.toLowerCase()}`}`,
        { [property + side]: resolveVariable(variable) },
      ]),
    ),
  );

/** "h-…" and "v-…" name directions on the screen, whichever way the container runs. */
const positions = (across: string, down: string): Style => ({
  '.h-start': { [across]: 'flex-start' },
  '.h-center': { [across]: 'center' },
  '.h-end': { [across]: 'flex-end' },
  '.v-start': { [down]: 'flex-start' },
  '.v-center': { [down]: 'center' },
  '.v-end': { [down]: 'flex-end' },
});
/**
 * A row's main axis runs across the screen, so `.h-end` sets `justifyContent` here and `.v-end`
 * sets `alignItems`.
 */
const inRow = positions('justifyContent', 'alignItems');
/**
 * The axes trade places in a column: `.h-end` sets `alignItems`.
 */
const inColumn = positions('alignItems', 'justifyContent');

const start = 'flex-start';
const end = 'flex-end';
/**
 * The first argument places content down the screen and the second across it, as in a column. One
 * left out stays undefined, which merging skips, so `.top` keeps an `alignItems` set before it.
 */
const align = (justifyContent?: string, alignItems?: string): Style => ({
  justifyContent,
  alignItems,
});

/** Shared bundles of properties and variants, for any entry to include. */
export const engineTheme = (): Style => ({
  fillParent: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  alignmentVariants: {
    '.topLeft': align(start, start),
    '.topCenter': align(start, 'center'),
    '.topRight': align(start, end),
    '.middleLeft': align('center', start),
    '.middleCenter': align('center', 'center'),
    '.middleRight': align('center', end),
    '.bottomLeft': align(end, start),
    '.bottomCenter': align(end, 'center'),
    '.bottomRight': align(end, end),
    '.top': align(start),
    '.bottom': align(end),
  },
  commonVariants: {
    // Containers add one of these two names by themselves: see layoutNames.
    '.column': inColumn,
    '.row': inRow,
    '.horizontal': { flexDirection: 'row', ...inRow },
    '.vertical': { flexDirection: 'column' },
    '.center': align('center', 'center'),
    '.space-between': align('space-between'),
    '.space-around': align('space-around'),
    '.space-evenly': align('space-evenly'),
    '.stretch': { alignSelf: 'stretch' },
    '.flexible': { flex: 1 },
    '.fill-parent': { [INCLUDE]: ['fillParent'] },
  },
  guttersMargin: gutters('margin'),
  guttersPadding: gutters('padding'),
});
