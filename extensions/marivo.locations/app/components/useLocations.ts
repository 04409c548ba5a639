/*
 * Feeds a list of places page by page and narrows it while the member types. The text filters the
 * loaded places at once, but becomes part of the request only after a pause. Changed parameters
 * make a new query key, so loading starts over from the first page. The caller gets the whole
 * query result with `places` added.
 */
import { useInfiniteQuery } from '@tanstack/react-query';
import { useEffect, useMemo, useState } from 'react';
import { getFormattedAddress } from '~/extensions/marivo.pelnova/app/services/format/getFormattedAddress';
import type { Position } from '~/platform/device/position';
import { fetchAllLocations, fetchNextLocations, withoutDoubles } from '../services/fetchLocations';
import { toPoint } from '../services/position';
import type { Place } from '../state/types';

export interface PreferredShop {
  id?: string | number;
  value?: string | number;
}

interface Options {
  queryParams: Record<string, string | number>;
  preferredShops: PreferredShop[];
  currentLocation?: Position | null;
  searchText: string;
  isEnabled: boolean;
}

const PAGE_SIZE = 20;
const SEARCH_PAUSE = 200;

/**
 * Gives the text back once it has stayed the same for 200 ms. Typing "w", "wi", "wie" 100 ms apart
 * restarts the timer twice, so only "wie" is searched for. The text of the first render counts
 * without a wait.
 */
function useSettled(text: string) {
  const [settled, setSettled] = useState(text);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(text), SEARCH_PAUSE);
    return () => clearTimeout(timer);
  }, [text]);
  return settled;
}

/**
 * Expects `text` in upper case already, as only the place's side is converted here.
 */
const matches = ({ name = '', address }: Place, text: string) =>
  [name, getFormattedAddress(address)].some((value) => value.toUpperCase().includes(text));

/** The places to choose from, page by page: the nearest first where the position is known. */
export function useLocations(options: Options) {
  const { queryParams, preferredShops, currentLocation, searchText, isEnabled } = options;
  const search = useSettled(searchText);
  const point = toPoint(currentLocation?.coords);
  const params = {
    ...queryParams,
    limit: PAGE_SIZE,
    ...(search && { search }),
    ...(point ? { sort: 'location', point } : { sort: 'name' }),
  };
  // `value` steps in where `id` is null or undefined; an id of 0 is kept.
  const preferredIds = preferredShops
    .map(({ id, value }) => id ?? value)
    .filter((id) => id !== undefined && id !== '');

  const query = useInfiniteQuery({
    queryKey: ['locations', params],
    // Only the first page is asked for with the parameters and the preferred shops; later ones
    // follow the `next` of the page before.
    queryFn: ({ pageParam }) =>
      pageParam
        ? fetchNextLocations(pageParam)
        : fetchAllLocations(params, preferredIds as (string | number)[]),
    initialPageParam: '',
    // React Query takes undefined as the sign that there are no more pages.
    getNextPageParam: ({ next }) => next || undefined,
    enabled: isEnabled,
  });

  const { data } = query;
  const places = useMemo(() => {
    // Doubles are removed across all pages together, since a place can come in more than one of
    // them.
    const all = data?.pages.flatMap(({ results = [] }) => results) ?? [];
    const text = searchText.toUpperCase();
    return withoutDoubles(all).filter((place) => !text || matches(place, text));
  }, [data, searchText]);
  return { ...query, places };
}
