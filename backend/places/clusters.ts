import type { Position } from '~/backend/places/distance';
import type { Place } from '~/backend/places/Place';

/** A place, or several that lie too close to tell apart at this zoom. */
export interface Cluster {
  id: string;
  coord: Position;
  count?: number;
}

const TILE_SIZE = 256;

function isInside(ring: number[][], { lat, lng }: Position) {
  const longitudes = ring.map((point) => point[0]);
  const latitudes = ring.map((point) => point[1]);
  return (
    lng >= Math.min(...longitudes) &&
    lng <= Math.max(...longitudes) &&
    lat >= Math.min(...latitudes) &&
    lat <= Math.max(...latitudes)
  );
}

/** The cell of a grid laid over the map as it is drawn at this zoom. */
function cellOf({ lat, lng }: Position, zoom: number, gridSize: number) {
  const size = TILE_SIZE * 2 ** zoom;
  const sine = Math.sin((lat * Math.PI) / 180);
  const x = ((lng + 180) / 360) * size;
  const y = (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * size;
  return `${Math.floor(x / gridSize)}-${Math.floor(y / gridSize)}`;
}

/** Groups the places inside the ring. */
export function clusterPlaces(
  places: Place[],
  { ring, zoom, gridSize }: { ring: number[][]; zoom: number; gridSize: number },
): Cluster[] {
  const cells = new Map<string, { id: string; coord: Position }[]>();
  for (const { id, coord } of places) {
    if (!coord || !isInside(ring, coord)) continue;
    const cell = cellOf(coord, zoom, gridSize);
    cells.set(cell, [...(cells.get(cell) ?? []), { id, coord }]);
  }
  return [...cells].map(([cell, members]) => {
    if (members.length === 1) return members[0];
    const middle = (axis: keyof Position) =>
      members.reduce((sum, { coord }) => sum + coord[axis], 0) / members.length;
    return {
      id: `gruppe-${zoom}-${cell}`,
      coord: { lat: middle('lat'), lng: middle('lng') },
      count: members.length,
    };
  });
}
