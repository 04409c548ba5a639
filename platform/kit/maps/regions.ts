import type { Coordinate, Region } from './mapTypes';

const SURROUNDINGS = 0.01;
const TILE = 256;

/** A place that maps can show: natives fail at texts, and there is none without both numbers. */
export function readCoordinate(place?: Partial<Coordinate> | null): Coordinate | undefined {
  const [latitude, longitude] = [place?.latitude, place?.longitude].map((degrees) =>
    Number.parseFloat(String(degrees)),
  );
  return Number.isFinite(latitude) && Number.isFinite(longitude)
    ? { latitude, longitude }
    : undefined;
}

const readSpan = (degrees: number | undefined, most: number) =>
  Math.min(Number(degrees) || SURROUNDINGS, most);

/** A region that maps can show: missing spans are small ones, and none is larger than the world. */
export function completeRegion(region?: Partial<Region> | null): Region | undefined {
  const middle = readCoordinate(region);
  return (
    middle && {
      ...middle,
      latitudeDelta: readSpan(region?.latitudeDelta, 180),
      longitudeDelta: readSpan(region?.longitudeDelta, 360),
    }
  );
}

/** The zoom level at which a map of that width spans the region; level 0 shows the world on one tile. */
export const getZoom = ({ longitudeDelta }: Region, width: number): number =>
  Math.log2((360 * width) / TILE / longitudeDelta);

/** The zoom level at which a map of that size shows the whole region, as phones do. */
export function getFittingZoom(region: Region, size: { width: number; height: number }): number {
  // Away from the equator, maps draw a degree of latitude longer than one of longitude.
  const upright = region.latitudeDelta / Math.cos((region.latitude * Math.PI) / 180);
  return Math.min(
    getZoom(region, size.width),
    getZoom({ ...region, longitudeDelta: upright }, size.height),
  );
}
