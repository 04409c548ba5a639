import type { FilterDefinition } from '~/extensions/marivo.pelnova/app/components/genericFilter/types';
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

const NO_FILTERS: FilterDefinition[] = [];
const parsed = new Map<string, FilterDefinition[]>([['{}', NO_FILTERS]]);

function parse(definition: string): FilterDefinition[] {
  try {
    return JSON.parse(definition)?.filters ?? NO_FILTERS;
  } catch {
    console.debug('Received filter definition is not valid JSON');
    return NO_FILTERS;
  }
}

/** The filters of a definition text; the same list for the same text. */
export function getFilters(definition: string): FilterDefinition[] {
  const known = parsed.get(definition);
  if (known) return known;
  const filters = parse(definition);
  parsed.set(definition, filters);
  return filters;
}
