import { Fragment, type ReactNode, useMemo, useRef, useState } from 'react';
import { Dimensions } from 'react-native';
import Supercluster from 'supercluster';
import type { Coordinate, PlatformMapProps, PlatformMapRef, Region } from './mapTypes';
import { PlatformMap } from './PlatformMap';
import { completeRegion, getZoom } from './regions';

export interface ClusterItem {
  location: Coordinate;
  key: string | number;
}

export interface Cluster {
  pointCount: number;
  coordinate: Coordinate;
}

export interface ClusteringMapProps<Item extends ClusterItem> extends PlatformMapProps {
  data: readonly Item[];
  /** Places that lie so close together, in points, become one. */
  radius?: number;
  /** The size of the tiles that `radius` refers to. */
  extent?: number;
  /** A place that stands alone. */
  renderMarker: (item: Item) => ReactNode;
  /** A group of places; the press moves the map closer to them. */
  renderCluster: (cluster: Cluster, onPress: () => void) => ReactNode;
  /** Accepted for its callers: groups change at once. */
  animateClusters?: boolean;
}

const MAX_ZOOM = 18;

/** What of the places is drawn: their groups at one zoom level, in the view and around it. */
interface Scope {
  zoom: number;
  /** West, south, east, north. */
  area: [number, number, number, number];
}

const WORLD: Scope = { zoom: 0, area: [-180, -90, 180, 90] };

/** Phones report a region with each picture that a moving map draws, so the scope seldom changes. */
function followRegion(scope: Scope | undefined, region?: Region): Scope {
  if (!region) return WORLD;
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  const zoom = Math.max(Math.round(getZoom(region, Dimensions.get('window').width)), 0);
  const getArea = (views: number): Scope['area'] => [
    longitude - longitudeDelta * views,
    latitude - latitudeDelta * views,
    longitude + longitudeDelta * views,
    latitude + latitudeDelta * views,
  ];
  const [west, south, east, north] = getArea(0.5);
  if (scope?.zoom === zoom) {
    const [left, bottom, right, top] = scope.area;
    if (west >= left && south >= bottom && east <= right && north <= top) return scope;
  }
  return { zoom, area: getArea(1.5) };
}

/** A map that shows places lying close together as one, depending on how near it is. */
export function ClusteringMap<Item extends ClusterItem>({
  data,
  radius = 40,
  extent = 512,
  renderMarker,
  renderCluster,
  animateClusters: _animateClusters,
  onRegionChange,
  ...props
}: ClusteringMapProps<Item>) {
  const map = useRef<PlatformMapRef>(null);
  const [scope, setScope] = useState(() =>
    followRegion(undefined, completeRegion(props.initialRegion ?? props.region)),
  );
  const index = useMemo(() => {
    const places = data.map((item) => ({
      type: 'Feature' as const,
      properties: { item },
      geometry: {
        type: 'Point' as const,
        coordinates: [item.location.longitude, item.location.latitude],
      },
    }));
    return new Supercluster<{ item: Item }>({ radius, extent, maxZoom: MAX_ZOOM }).load(places);
  }, [data, radius, extent]);

  const groups = useMemo(() => index.getClusters(scope.area, scope.zoom), [index, scope]);

  const approach = (clusterId: number, coordinate: Coordinate) => {
    const longitudeDelta =
      (360 * Dimensions.get('window').width) / 256 / 2 ** index.getClusterExpansionZoom(clusterId);
    // The width alone decides how near it is: a low map would stay too far away to part them.
    const latitudeDelta = longitudeDelta / 4;
    map.current?.animateToRegion({ ...coordinate, longitudeDelta, latitudeDelta }, 300);
  };

  return (
    <PlatformMap
      {...props}
      ref={map}
      onRegionChange={(next) => {
        setScope((shown) => followRegion(shown, next));
        onRegionChange?.(next);
      }}
    >
      {groups.map(({ properties, geometry }) => {
        if (!('cluster' in properties)) {
          return <Fragment key={properties.item.key}>{renderMarker(properties.item)}</Fragment>;
        }
        const [longitude, latitude] = geometry.coordinates;
        const coordinate = { latitude, longitude };
        const { cluster_id: id, point_count: pointCount } = properties;
        return (
          <Fragment key={`cluster ${id}`}>
            {renderCluster({ pointCount, coordinate }, () => approach(id, coordinate))}
          </Fragment>
        );
      })}
    </PlatformMap>
  );
}
