/*
 * Draws markers on a map that merges near ones into bubbles with a count. The base class supplies
 * the names, images, stacking order and start region of the pins. This class turns the markers
 * into the items that ClusteringMap groups, and draws both the single pins and the bubbles. Each
 * item carries an index that leads back to its marker in the props.
 */
import { Dimensions } from 'react-native';
import {
  MapViewBase,
  type MapViewBaseProps,
} from '~/extensions/trellik.application/app/components/MapViewBase';
import {
  type Cluster,
  type ClusterItem,
  ClusteringMap,
  connectStyle,
  type MapPressEvent,
  PlatformMarker,
  type Style,
} from '~/platform/kit';
import { ext } from '../../const';
import type { PlaceMarker } from '../../services/markers';
import { ClusterBubble } from './ClusterBubble';

interface Props extends MapViewBaseProps {
  markers: PlaceMarker[];
  /** The size of the tiles that the distance between places refers to. */
  clusterExtent: number;
  showsUserLocation?: boolean;
  style: Style;
}

/**
 * The key is the position in markers, not an id of the place.
 */
type Item = PlaceMarker & ClusterItem & { key: number };

const STEPS = [10, 25, 50, 100];
const SHARE_OF_WIDTH = 0.025;

class ClusteringMapView extends MapViewBase<Props> {
  /**
   * A fortieth of the window's width: 400 points give a radius of 10. It is read once, when the
   * map is created, so turning the phone later doesn't change it.
   */
  private clusterRadius = Dimensions.get('window').width * SHARE_OF_WIDTH;
  private items: Item[] = [];
  private itemsOf?: PlaceMarker[];

  getCoordinatesFromNativeEvent(event: MapPressEvent) {
    return event.nativeEvent.coordinate;
  }

  /** The same list for the same markers: the map groups anew with each other one. */
  private getItems() {
    // Compared by identity, so the markers must be replaced and not changed in place, or the old
    // items stay.
    const { markers } = this.props;
    if (this.itemsOf !== markers) {
      this.itemsOf = markers;
      this.items = markers.map((marker, key) => ({ ...marker, location: marker, key }));
    }
    return this.items;
  }

  /**
   * The index fits only the list that the items were built from, which is why getItems rebuilds
   * them for each new list. As a class field, the function also stays the same from render to
   * render.
   */
  private renderMarker = (item: Item) => {
    const marker = this.props.markers[item.key];
    return (
      <PlatformMarker
        coordinate={marker}
        title={marker.title}
        description={marker.subtitle}
        accessibilityLabel={this.getMarkerName(marker, item.key)}
        zIndex={this.getZindex(marker, item.key)}
        image={this.getMarkerImage(marker)}
        tracksViewChanges={false}
        testID={`place.marker.${marker.placeId}`}
      />
    );
  };

  /**
   * The press handler of a bubble comes from ClusteringMap; presses on single pins go through
   * onMarkerPress.
   */
  private renderCluster = ({ pointCount, coordinate }: Cluster, onPress: () => void) => {
    const { featuredColor, backgroundColor } = this.props.style;
    return (
      <ClusterBubble
        count={pointCount}
        coordinate={coordinate}
        steps={STEPS}
        onPress={onPress}
        color={featuredColor}
        backgroundColor={backgroundColor}
      />
    );
  };

  override render() {
    if (!this.isMapReadyToRender()) return null;
    const { clusterExtent, initialRegion, showsUserLocation, style } = this.props;
    // Only the bubbles use featuredColor, so it is taken out before the rest goes to the map as
    // its style.
    const { featuredColor: _, ...mapStyle } = style;
    return (
      <ClusteringMap
        data={this.getItems()}
        radius={this.clusterRadius}
        extent={clusterExtent}
        renderMarker={this.renderMarker}
        renderCluster={this.renderCluster}
        animateClusters={false}
        initialRegion={initialRegion ?? this.getInitialRegion()}
        onMarkerPress={this.onMarkerPress}
        showsUserLocation={showsUserLocation}
        style={mapStyle}
      />
    );
  }
}

/** A map that groups the places lying close together. */
export const ClusterMapView = connectStyle(ext('ClusterMapView'), { over: 'trellik.ui.MapView' })(
  ClusteringMapView,
);
