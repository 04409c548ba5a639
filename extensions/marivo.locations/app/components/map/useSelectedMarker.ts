/*
 * Keeps the selected marker and sees to it that the full record of its place gets loaded. A
 * selection changes the marker, its `placeId` runs the effect, and the effect requests the record
 * if the store has none that is still good. The result is a pair like that of `useState`.
 */
import { useCallback, useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { animateLayout } from '~/extensions/trellik.layouts/app/services/animateLayout';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import type { Position } from '~/platform/device/position';
import { find, shouldRefresh } from '~/platform/resource-store';
import { PLACES_SCHEMA } from '../../const';
import { createMarkerFromPlace, type PlaceMarker } from '../../services/markers';
import { toPoint } from '../../services/position';
import { getStoredPlaces } from '../../state/selectors';
import type { Place } from '../../state/types';

interface Options {
  /** Selected at first. */
  selectedPlace?: Place;
  currentLocation?: Position | null;
}

/** The marker whose place is shown under the map; its record is loaded where it is missing. */
export function useSelectedMarker({ selectedPlace, currentLocation }: Options) {
  const dispatch = useAppDispatch();
  const store = useStore();
  const [selectedMarker, setMarker] = useState(
    () => selectedPlace && createMarkerFromPlace(selectedPlace),
  );
  // Called without a marker it clears the selection, and the effect below then does nothing.
  const setSelectedMarker = useCallback((marker?: PlaceMarker) => {
    animateLayout();
    setMarker(marker);
  }, []);

  const placeId = selectedMarker?.placeId;
  const point = toPoint(currentLocation?.coords);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new position is no reason to load again
  useEffect(() => {
    // Reads the store directly instead of subscribing, so the check happens once for each newly
    // selected id and a changed record doesn't run it again.
    if (!placeId || !shouldRefresh(getStoredPlaces(store.getState() as object)[placeId])) return;
    // With a known position the query also carries the point to sort by; otherwise just the id.
    const query = { id: placeId, ...(point && { sort: 'location', point }) };
    dispatch(find(PLACES_SCHEMA, 'detail', { query }));
  }, [placeId]);

  return [selectedMarker, setSelectedMarker] as const;
}
