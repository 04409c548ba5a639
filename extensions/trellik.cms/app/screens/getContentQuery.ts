import type { Position } from '~/platform/device/position';
import type { Scalar } from '~/platform/resource-store';
import type { Category } from '../state/types';

export interface FetchOptions {
  category?: Partial<Category>;
  /** "location" puts the nearest first. */
  sortField?: string;
  /** "ascending"; everything else sorts downwards. */
  sortOrder?: string;
  searchText?: string;
}

interface Surroundings {
  channelId?: string | number;
  searchText: string;
  position?: Position;
}

/** The query of a content list. */
export function getContentQuery(
  { category, sortField, sortOrder }: FetchOptions,
  { channelId, searchText, position }: Surroundings,
): Record<string, Scalar> {
  const query = {
    'filter[categories]': category?.id,
    'filter[channels]': channelId,
    query: searchText,
  };
  if (!sortField) return query;

  const sort = sortOrder === 'ascending' ? sortField : `-${sortField}`;
  if (sortField !== 'location') return { ...query, sort };
  const { latitude, longitude } = position?.coords ?? {};
  return latitude && longitude
    ? { ...query, sort, latitude, longitude }
    : { ...query, sort: 'name' };
}
