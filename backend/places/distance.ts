/*
 * Measures distances in kilometres on a sphere with the haversine formula, from positions in
 * degrees.
 */
import type { Place } from '~/backend/places/Place';

export interface Position {
  lat: number;
  lng: number;
}

const EARTH_RADIUS = 6371;
const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/** As the crow flies. */
export function kilometresBetween(from: Position, to: Position) {
  const latitude = toRadians(to.lat - from.lat);
  const longitude = toRadians(to.lng - from.lng);
  // Runs from 0 for the same point to 1 for opposite ones; the arcsine of its root is half the
  // angle between them.
  const a =
    Math.sin(latitude / 2) ** 2 +
    Math.cos(toRadians(from.lat)) * Math.cos(toRadians(to.lat)) * Math.sin(longitude / 2) ** 2;
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(a));
}

/** Nothing for a place without a position. */
export function distanceTo({ coord }: Place, from: Position) {
  return coord ? kilometresBetween(from, coord) : undefined;
}
