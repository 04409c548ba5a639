import { createExt } from '~/platform/app-builder';

export const ext = createExt('trellik.layouts');

/** Values of a screen's setting `listType`. */
export const LAYOUT_TYPES = {
  COMPACT_LIST: 'compact-list',
  FIXED_GRID: 'fixed-grid',
  GRID_LIST: 'grid-list',
  LARGE_LIST: 'large-list',
  TILE_LIST: 'tile-list',
} as const;
