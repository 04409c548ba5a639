/*
 * Reads and compares coordinates, whichever of two shapes a place stores them in.
 */
import type { Located, StoredPosition } from '../state/types';

/**
 * `coordinates` holds the longitude first, so the latitude is at index 1; `coord` is the fallback.
 */
export const getLatitude = ({ address, coord }: Located) =>
  address?.location?.coordinates?.[1] ?? coord?.lat;

export const getLongitude = ({ address, coord }: Located) =>
  address?.location?.coordinates?.[0] ?? coord?.lng;

/**
 * Two missing positions count as the same.
 */
export const hasLocationChanged = (a: StoredPosition = {}, b: StoredPosition = {}): boolean =>
  a.longitude !== b.longitude || a.latitude !== b.latitude;

/** The member's position as the backend reads it; nothing without one. */
export const toPoint = ({ latitude, longitude }: StoredPosition = {}): string | undefined =>
  latitude && longitude ? `${longitude},${latitude}` : undefined;
