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

const getLevel = (region?: Region): number =>
  region ? Math.max(Math.round(getZoom(region, Dimensions.get('window').width)), 0) : 0;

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
  // The level alone: phones report a region with each picture that a moving map draws.
  const [zoom, setZoom] = useState(() =>
    getLevel(completeRegion(props.initialRegion ?? props.region)),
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

  const groups = useMemo(() => index.getClusters([-180, -90, 180, 90], zoom), [index, zoom]);

  const approach = (clusterId: number, coordinate: Coordinate) => {
    const longitudeDelta =
      (360 * Dimensions.get('window').width) / 256 / 2 ** index.getClusterExpansionZoom(clusterId);
    map.current?.animateToRegion(
      { ...coordinate, longitudeDelta, latitudeDelta: longitudeDelta },
      300,
    );
  };

  return (
    <PlatformMap
      {...props}
      ref={map}
      onRegionChange={(next) => {
        setZoom(getLevel(next));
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
