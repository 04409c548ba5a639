import type { Shortcut } from '~/extensions/trellik.application/app/types';

const DEFAULTS = {
  enableClustering: 'no',
  enableServerClustering: 'no',
  clusterExtent: 128 as number | string,
  enableSearch: 'no',
  searchPosition: 'left',
  showAllCategory: 'yes',
  showMapView: 'yes',
  /** "location" puts the nearest first. */
  sortField: 'location',
  sortOrder: 'ascending',
  /** Places per page. */
  pagination: 20 as number | string,
  /** Height of the featured places on a screen 375 points wide. */
  swiperHeight: 200 as number | string,
  filterDefinition: '{}',
};

/** How a menu entry wants its list of places. */
export type PlacesShortcutSettings = typeof DEFAULTS;

/** An empty setting counts as none. */
export function getPlacesSettings({ settings = {} }: Partial<Shortcut> = {}) {
  const entries = Object.entries(DEFAULTS).map(([name, value]) => [name, settings[name] || value]);
  return Object.fromEntries(entries) as PlacesShortcutSettings;
}
