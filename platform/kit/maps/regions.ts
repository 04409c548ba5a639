import type { Region } from './mapTypes';

const SURROUNDINGS = 0.01;
const TILE = 256;

/** A region that maps can show: without a place there is none, missing spans are small ones. */
export function completeRegion(region?: Partial<Region> | null): Region | undefined {
  const [latitude, longitude] = [region?.latitude, region?.longitude].map(Number);
  if (!Number.isFinite(latitude) || !Number.isFinite(longitude)) return undefined;
  return {
    latitude,
    longitude,
    latitudeDelta: region?.latitudeDelta || SURROUNDINGS,
    longitudeDelta: region?.longitudeDelta || SURROUNDINGS,
  };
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
