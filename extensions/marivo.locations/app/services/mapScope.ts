import { Dimensions } from 'react-native';
import type { Region } from '~/platform/kit';
import { hashLocationKey } from '../state/collectionKeys';

/** A closed line around a part of the world: [longitude, latitude], five times. */
export type Ring = [longitude: number, latitude: number][];

/** Shown where the member's position isn't known. */
export const DEFAULT_CENTRE = { latitude: 48.305, longitude: 14.286 };
export const SCOPE_SPAN = { latitudeDelta: 0.2, longitudeDelta: 0.2 };

const REQUEST_FACTOR = 1.25;
const TILE = 256;

/** The zoom level that the backend groups places for. */
export function getZoomLevel({ longitudeDelta }: Partial<Region>): number {
  if (!longitudeDelta) return 2;
  const { width } = Dimensions.get('window');
  const level = Math.max(Math.floor(Math.log2((360 * width) / TILE / longitudeDelta)) + 1, 7);
  if (level <= 8) return level - 1;
  return level > 16 ? level + 1 : level;
}

const clamp = (degrees: number, limit: number) =>
  Math.abs(degrees) > limit ? Math.sign(degrees) * (limit - 1) : degrees;

function getRing({ latitude, longitude, latitudeDelta, longitudeDelta }: Region, factor: number) {
  const west = clamp(longitude - factor * longitudeDelta, 180);
  const east = clamp(longitude + factor * longitudeDelta, 180);
  const north = clamp(latitude + factor * latitudeDelta, 90);
  const south = clamp(latitude - factor * latitudeDelta, 90);
  return [
    [west, north],
    [east, north],
    [east, south],
    [west, south],
    [west, north],
  ] as Ring;
}

/** The area whose clusters are loaded: more than the map shows, so that small moves load nothing. */
export const getRequestCoordinates = (region: Region) =>
  JSON.stringify([getRing(region, REQUEST_FACTOR)]);

/** Names the loaded area in the store. */
export const getScopeKeyText = (region: Region) =>
  `${getRequestCoordinates(region)}_${getZoomLevel(region)}`;

/**
 * Where the clusters of the loaded area are kept, for each category or filter; nothing before there
 * is an area.
 */
export function getPositionKey(scope: unknown, selection?: unknown): string | undefined {
  if (typeof scope !== 'string') return undefined;
  const prefix = typeof selection === 'string' && selection !== '' ? selection : 'pos';
  const key = hashLocationKey(`${prefix}_${scope.replaceAll('"', '')}`);
  return typeof selection === 'number' ? `${key}_${selection}` : String(key);
}

/** Whether the map has left the area that the last scope stands for. */
export function hasLeftScope(region: Region, scope: Region): boolean {
  const [[west, north], , [east, south]] = getRing(scope, 1);
  const { latitude, longitude, latitudeDelta } = region;
  // A map opens higher than it was asked to, to fill its view: all of that is loaded already.
  const hasMoved = Math.abs(latitude - scope.latitude) > latitudeDelta / 1000;
  return (
    (hasMoved && latitude + latitudeDelta > north) ||
    latitude < south ||
    longitude < west ||
    longitude > east ||
    getZoomLevel(region) !== getZoomLevel(scope)
  );
}
