import type { Place } from '~/backend/places/Place';

export interface Position {
  lat: number;
  lng: number;
}

const EARTH_RADIUS = 6371;
const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/** Kilometres as the crow flies; nothing for a place without a position. */
export function distanceTo({ coord }: Place, from: Position) {
  if (!coord) return undefined;
  const latitude = toRadians(coord.lat - from.lat);
  const longitude = toRadians(coord.lng - from.lng);
  const a =
    Math.sin(latitude / 2) ** 2 +
    Math.cos(toRadians(from.lat)) * Math.cos(toRadians(coord.lat)) * Math.sin(longitude / 2) ** 2;
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(a));
}
