import { createContext } from 'react';
import type { Coordinate, MapPressEvent } from './mapTypes';

export interface MapPlace {
  /** The place in the map's view, in points. */
  toPoint: (coordinate: Coordinate) => { left: number; top: number };
  onMarkerPress: (event: MapPressEvent) => void;
  onMarkerFocus: (coordinate: Coordinate) => void;
  /** The marker whose title shows. */
  selected?: Coordinate;
}

export const MapContext = createContext<MapPlace | null>(null);
