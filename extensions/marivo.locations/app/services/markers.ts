import type { MapMarker } from '~/extensions/trellik.application/app/components/MapViewBase';
import type { OverviewPlace, StoredPosition } from '../state/types';
import { getLatitude, getLongitude } from './position';

export interface PlaceMarker extends MapMarker {
  placeId?: string;
  /** The places that a cluster stands for. */
  count?: number;
}

/** Nothing for a place that can't be shown on a map. */
export function createMarkerFromPlace(place: OverviewPlace): PlaceMarker | undefined {
  const [latitude, longitude] = [Number(getLatitude(place)), Number(getLongitude(place))];
  if (!latitude || !longitude) return undefined;
  const { id: placeId, count } = place;
  if (count) return { latitude, longitude, placeId, count };
  return placeId ? { latitude, longitude, placeId } : undefined;
}

export const createMarkersFromPlaces = (places: readonly OverviewPlace[]): PlaceMarker[] =>
  places.map(createMarkerFromPlace).filter((marker) => marker !== undefined);

/** In degrees; good enough to compare. */
export const getDistance = (lat1: number, lng1: number, lat2: number, lng2: number) =>
  Math.hypot(lat1 - lat2, lng1 - lng2);

/** The marker next to the member, else the first one. */
export function getNearestMarker(
  markers: readonly PlaceMarker[],
  { latitude, longitude }: StoredPosition = {},
): PlaceMarker | undefined {
  if (!latitude || !longitude) return markers[0];
  const distances = markers.map((marker) =>
    getDistance(marker.latitude, marker.longitude, latitude, longitude),
  );
  return markers[distances.indexOf(Math.min(...distances))];
}
