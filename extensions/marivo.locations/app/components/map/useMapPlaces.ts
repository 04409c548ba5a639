/*
 * Supplies a map with markers in two ways. `useOverview` takes the places handed in, or else the
 * full list of a category or filter. `useClusters` asks for clusters around a scope: a moved
 * region passes the debounced `updateScope`, a new scope gives a new key, the selector reads the
 * list under that key, and an effect loads it if it is due.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import {
  generateFilterKey,
  NO_FILTER_KEY,
} from '~/extensions/marivo.pelnova/app/services/generateFilterKey';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import type { Position } from '~/platform/device/position';
import type { Region } from '~/platform/kit';
import { getListState, isBusy, isValid, shouldRefresh } from '~/platform/resource-store';
import {
  DEFAULT_CENTRE,
  getPositionKey,
  getRequestCoordinates,
  getScopeKeyText,
  getZoomLevel,
  hasLeftScope,
  SCOPE_SPAN,
} from '../../services/mapScope';
import { createMarkersFromPlaces, type PlaceMarker } from '../../services/markers';
import { debounce } from '../../services/timers';
import {
  fetchClusteredOverviewData,
  fetchFilteredOverviewData,
  fetchOverviewData,
  setCurrentPos,
} from '../../state/actions';
import { getPlacesOverview } from '../../state/selectors';
import type { Category, Place } from '../../state/types';

export interface MapSelection {
  /** These alone, and nothing is loaded. */
  places?: Place[];
  selectedCategory?: Partial<Category>;
  activeFilter?: string;
  currentLocation?: Position | null;
}

const REGION_PAUSE = 200;
const FINE_GRID_ABOVE = 12;

/** All places of the selection, from the store or newly loaded. */
export function useOverview({ places, selectedCategory, activeFilter }: MapSelection) {
  const dispatch = useAppDispatch();
  const categoryId = selectedCategory?.id;
  const overview = useSelector((state: unknown) =>
    getPlacesOverview(state, categoryId, undefined, activeFilter),
  );
  // An empty array counts as no places, so the stored list is used and loaded then too.
  const isNeeded = !places?.length;
  // A category goes before a filter, and with neither of them nothing is requested.
  const load = useCallback(() => {
    if (categoryId) dispatch(fetchOverviewData(categoryId));
    else if (activeFilter) dispatch(fetchFilteredOverviewData(activeFilter));
  }, [dispatch, categoryId, activeFilter]);
  useEffect(() => {
    if (isNeeded && shouldRefresh(overview)) load();
  }, [isNeeded, overview, load]);

  const markers = useMemo(
    () => createMarkersFromPlaces(places?.length ? places : overview),
    [places, overview],
  );
  // Places handed in count as filled at once but never as complete; `isComplete` speaks only of a
  // loaded list that is valid and has no request running.
  return {
    markers,
    load,
    state: isNeeded ? getListState(overview) : 'filled',
    isComplete: isNeeded && isValid(overview) && !isBusy(overview),
  };
}

/** What the map shows only: the query for it, and the key under which its places are kept. */
function getSelection({ selectedCategory, activeFilter }: MapSelection) {
  // A category 'c1' gives the key 'c1' and the query { category: 'c1' }, whatever the filter.
  // Without either, the key stays undefined and the query empty.
  const category = selectedCategory?.id;
  if (category) return { key: category, query: { category } };
  const key = generateFilterKey(activeFilter);
  return key === NO_FILTER_KEY ? { query: {} } : { key, query: { filter: activeFilter } };
}

/**
 * The clusters around what the map shows; the last ones stay until others have arrived, unless
 * another category or filter is chosen.
 */
export function useClusters({ selectedCategory, activeFilter, currentLocation }: MapSelection) {
  const dispatch = useAppDispatch();
  const selection = useMemo(
    () => getSelection({ selectedCategory, activeFilter }),
    [selectedCategory, activeFilter],
  );
  // Only the position of the first render counts; one that arrives later doesn't move the scope.
  const [scope, setScope] = useState<Region>(() => ({
    ...(currentLocation?.coords ?? DEFAULT_CENTRE),
    ...SCOPE_SPAN,
  }));
  // Not the stored one: another map, in a layer or tab, may have moved since.
  const keyText = getScopeKeyText(scope);
  const overview = useSelector((state: unknown) =>
    getPlacesOverview(
      state,
      selectedCategory?.id,
      getPositionKey(keyText, selection.key),
      activeFilter,
    ),
  );
  // Effects run in the order they are declared, so the store has this map's position before the
  // effect below dispatches its request.
  useEffect(() => {
    dispatch(setCurrentPos(keyText));
  }, [dispatch, keyText]);
  // The grid gets finer above zoom 12: zoom 12 still asks for 256, zoom 13 for 128.
  const load = useCallback(() => {
    const zoom = getZoomLevel(scope);
    dispatch(
      fetchClusteredOverviewData({
        gridSize: zoom > FINE_GRID_ABOVE ? 128 : 256,
        cluster: 'grid',
        zoom,
        coordinates: getRequestCoordinates(scope),
        ...selection.query,
      }),
    );
  }, [dispatch, scope, selection]);
  useEffect(() => {
    if (shouldRefresh(overview)) load();
  }, [overview, load]);

  // Made once, so that successive regions share one timer. When it fires, the region is compared
  // with the scope of that moment; a small move returns the same object, which causes no new
  // request.
  const updateScope = useMemo(
    () =>
      debounce(
        (region: Region) =>
          setScope((current) => (hasLeftScope(region, current) ? region : current)),
        REGION_PAUSE,
      ),
    [],
  );
  // Drops a region still waiting when the map unmounts.
  useEffect(() => updateScope.cancel, [updateScope]);

  // Moving the map selects a list that may still be empty; as the key is unchanged, the earlier
  // markers stay. Going from category 'c1' to 'c2' changes the key, so even an empty list replaces
  // them at once.
  const last = useRef<{ key?: string; markers: PlaceMarker[] }>({ markers: [] });
  const markers = useMemo(() => {
    const found = createMarkersFromPlaces(overview);
    const { key } = selection;
    if (found.length > 0 || key !== last.current.key) last.current = { key, markers: found };
    return last.current.markers;
  }, [overview, selection]);
  return { markers, overview, load, updateScope: useCallback(updateScope, [updateScope]) };
}
