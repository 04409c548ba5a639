export {
  type Cluster,
  type ClusterItem,
  ClusteringMap,
  type ClusteringMapProps,
} from './ClusteringMap';
export type {
  Coordinate,
  MapPressEvent,
  PlatformMapProps,
  PlatformMapRef,
  PlatformMarkerProps,
  Region,
} from './mapTypes';
export { PlatformMap } from './PlatformMap';
export { PlatformMarker } from './PlatformMarker';
