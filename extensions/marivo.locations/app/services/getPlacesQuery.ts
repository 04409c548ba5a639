/*
 * Builds the query of a places request from the list's options and its surroundings: first the
 * selection, then page size and search, and the order last.
 */
import { getOrder } from '~/extensions/trellik.cms/app/screens/getContentQuery';
import type { Position } from '~/platform/device/position';
import type { Scalar } from '~/platform/resource-store';
import type { Category } from '../state/types';
import { toPoint } from './position';

/** What a list is asked for: places of a category, or the ones that a filter lets pass. */
export interface FetchOptions {
  category?: Partial<Category>;
  filter?: string;
  sortField?: string;
  /** "ascending"; everything else sorts downwards. */
  sortOrder?: string;
  pagination?: number | string;
}

interface Surroundings {
  isFilterEnabled: boolean;
  searchText: string;
  position?: Position | null;
}

/**
 * With filters enabled the category is ignored, even if one is given.
 */
export const getSelectionQuery = (
  { category, filter = '{}' }: FetchOptions,
  isFilterEnabled: boolean,
  categoryKey: 'category' | 'categoryId' = 'category',
): Record<string, Scalar> => (isFilterEnabled ? { filter } : { [categoryKey]: category?.id });

export function getPlacesQuery(
  options: FetchOptions,
  { isFilterEnabled, searchText, position }: Surroundings,
): Record<string, Scalar> {
  const { sortField, pagination } = options;
  // An empty search or a page size of zero adds no key at all.
  const query = {
    ...getSelectionQuery(options, isFilterEnabled),
    ...(pagination && { limit: pagination }),
    ...(searchText && { search: searchText }),
  };
  if (!sortField) return query;

  const sort = getOrder(options);
  if (sortField !== 'location') return { ...query, sort };
  const point = toPoint(position?.coords);
  // Descending by distance at latitude 47, longitude 15 gives `sort: '-location'` and `point:
  // '15,47'`. Without a point the order falls back to `name`, whatever `sortOrder` says;
  // `PlacesSource` recognises such lists by it.
  return point ? { ...query, sort, point } : { ...query, sort: 'name' };
}
