import {
  callBackend,
  readJson,
} from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { isSuccessful } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import { request } from '~/platform/http';
import type { Place } from '../state/types';

export interface LocationsPage {
  results?: Place[];
  /** The address of the next page; empty on the last one. */
  next?: string | null;
}

type Params = Record<string, string | number>;

async function readPage(response: Response): Promise<LocationsPage> {
  if (!isSuccessful(response)) throw new Error('Network response was not ok');
  return readJson(response);
}

export const fetchLocations = async (params: Params) =>
  readPage(await callBackend('/clients/{appId}/locations/', { query: params, token: null }));

/** The first page, with the preferred places in front of the others. */
export async function fetchAllLocations(
  params: Params,
  preferredIds: (string | number)[],
): Promise<LocationsPage> {
  const page = await fetchLocations(params);
  if (preferredIds.length === 0) return page;
  const preferred = await fetchLocations({ id: preferredIds.join(','), ...params });
  return { ...page, results: [...(preferred.results ?? []), ...(page.results ?? [])] };
}

/** Each place once, where it comes first: preferred places are among the others as well. */
export function withoutDoubles(places: Place[]): Place[] {
  const first = new Map<string, Place>();
  for (const place of places) if (!first.has(place.id)) first.set(place.id, place);
  return [...first.values()];
}

export const fetchNextLocations = async (address: string) => readPage(await request(address));
