import { generateFilterKey } from '~/extensions/marivo.pelnova/app/services/generateFilterKey';
import type { KeyOf, Params } from '~/platform/resource-store';
import { PLACES_OVERVIEW_SCHEMA, PLACES_SCHEMA } from '../const';

type Query = Record<string, unknown>;

/** Names a list by everything that was asked for. */
export const createKeyFromQueryParams = (query: Query = {}): string =>
  Object.keys(query)
    .sort()
    .filter((key) => query[key])
    .map((key) => `${key}:${query[key]}`)
    .join('-');

/** A signed 32-bit number for a long text. */
export function hashLocationKey(text: string): number {
  let hash = 0;
  for (const character of text) hash = (31 * hash + character.charCodeAt(0)) | 0;
  return hash;
}

function getBaseKey({ filter, category, categoryId }: Query) {
  if (typeof filter === 'string' && filter !== '') return generateFilterKey(filter);
  return category ?? categoryId;
}

function getClusterKey(baseKey: unknown, { category, coordinates, zoom }: Query): string | number {
  const prefix = typeof baseKey === 'string' && baseKey !== '' ? baseKey : 'pos';
  const key = hashLocationKey(`${prefix}_${coordinates}_${zoom}`);
  return typeof category === 'number' ? `${key}_${category}` : key;
}

/** The list that holds the answer to a request for places. */
export function getCmsCollectionKey({
  meta,
}: {
  meta: { schema: string; params?: Params };
}): string | number {
  if (meta.schema !== PLACES_SCHEMA && meta.schema !== PLACES_OVERVIEW_SCHEMA) return '';
  const query: Query = meta.params?.query ?? {};
  if (meta.params?.useQueryParamKey) return createKeyFromQueryParams(query);

  const baseKey = getBaseKey(query);
  // A list without a category looks for what it has searched under the search alone.
  if (query.search) return `${baseKey ?? ''}_search`;
  if (query.challengeId) return query.challengeId as string;
  if (query.cluster && query.coordinates && query.zoom) return getClusterKey(baseKey, query);
  return baseKey as string;
}

export const byPlacesRequest: KeyOf = (action) => getCmsCollectionKey(action as never);
