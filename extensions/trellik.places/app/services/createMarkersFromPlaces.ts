/*
 * Turns places into map markers that carry their place along as item.
 */
import { readLocation } from '~/extensions/trellik.layouts/app/services/readLocation';
import type { PlaceItem } from '../state/types';

/** One marker for each place that has a position. */
export function createMarkersFromPlaces(places: readonly PlaceItem[]) {
  // One coordinate may be zero, but 0, 0 counts as no position. The second filter drops unreadable
  // numbers.
  return places
    .filter(({ location }) => location?.latitude || location?.longitude)
    .map((item) => ({ ...readLocation(item.location), item }))
    .filter(({ latitude, longitude }) => Number.isFinite(latitude) && Number.isFinite(longitude));
}
