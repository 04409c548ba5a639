const NAME = 'trellik.layouts';

/** The extension's name, or the name of something that belongs to it. */
export const ext = (resource?: string) => (resource ? `${NAME}.${resource}` : NAME);

/** Values of a screen's setting `listType`. */
export const LAYOUT_TYPES = {
  COMPACT_LIST: 'compact-list',
  FIXED_GRID: 'fixed-grid',
  GRID_LIST: 'grid-list',
  LARGE_LIST: 'large-list',
  TILE_LIST: 'tile-list',
} as const;
