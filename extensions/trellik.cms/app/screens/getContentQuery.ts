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

type Order = Pick<FetchOptions, 'sortField' | 'sortOrder'>;

/** The order that is asked for; nothing: the backend's own. */
export const getOrder = ({ sortField, sortOrder }: Order): string =>
  sortField ? `${sortOrder === 'ascending' ? '' : '-'}${sortField}` : '';

/** All orders that a list may have been asked for: by name where the position wasn't known. */
export const getPossibleOrders = (order: Order): string[] =>
  order.sortField === 'location' ? [getOrder(order), 'name'] : [getOrder(order)];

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

  const sort = getOrder({ sortField, sortOrder });
  if (sortField !== 'location') return { ...query, sort };
  const { latitude, longitude } = position?.coords ?? {};
  return latitude && longitude
    ? { ...query, sort, latitude, longitude }
    : { ...query, sort: 'name' };
}
