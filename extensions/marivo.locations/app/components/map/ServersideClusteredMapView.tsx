/*
 * Draws markers that have been grouped before they get here: an entry with a count becomes a
 * bubble, one without becomes a pin. Nothing is clustered or loaded in this class. It passes each
 * new region to `onRegionChange`, and the owner answers with other `markers`. Readiness, marker
 * names, images, stacking and presses come from MapViewBase.
 */
import {
  MapViewBase,
  type MapViewBaseProps,
} from '~/extensions/trellik.application/app/components/MapViewBase';
import type { Position } from '~/platform/device/position';
import {
  connectStyle,
  type MapPressEvent,
  PlatformMap,
  PlatformMarker,
  type Region,
  type Style,
} from '~/platform/kit';
import { ext } from '../../const';
import { DEFAULT_CENTRE, SCOPE_SPAN } from '../../services/mapScope';
import type { PlaceMarker } from '../../services/markers';
import { ClusterBubble } from './ClusterBubble';

interface Props extends MapViewBaseProps {
  markers: PlaceMarker[];
  currentLocation?: Position | null;
  showsUserLocation?: boolean;
  /** Hears of every region that the map shows. */
  onRegionChange: (region: Region) => void;
  style: Style;
}

const STEPS = [10, 25, 50, 100, 250, 500, 1000];
/**
 * Keeps the member from zooming out further, which also bounds the regions handed to
 * `onRegionChange`.
 */
const LOWEST_ZOOM = 5;

class ClusteredMapView extends MapViewBase<Props> {
  getCoordinatesFromNativeEvent(event: MapPressEvent) {
    return event.nativeEvent.coordinate;
  }

  /**
   * The same centre and span with which `useClusters` begins its scope, so the map and the first
   * request start from one region when both are given the same position.
   */
  override getInitialRegion() {
    const { latitude, longitude } = this.props.currentLocation?.coords ?? DEFAULT_CENTRE;
    return { latitude, longitude, ...SCOPE_SPAN };
  }

  private renderMarker(marker: PlaceMarker, index: number) {
    const { featuredColor, backgroundColor } = this.props.style;
    // A count of 12 draws a bubble; a missing count or 0 falls through to the pin. Both use
    // `placeId` as their key, so it has to be unique across clusters and places together.
    if (marker.count) {
      return (
        <ClusterBubble
          key={marker.placeId}
          count={marker.count}
          coordinate={marker}
          steps={STEPS}
          color={featuredColor}
          backgroundColor={backgroundColor}
        />
      );
    }
    return (
      <PlatformMarker
        key={marker.placeId}
        coordinate={marker}
        accessibilityLabel={this.getMarkerName(marker, index)}
        zIndex={this.getZindex(marker, index)}
        image={this.getMarkerImage(marker)}
        onPress={this.onMarkerPress}
        tracksViewChanges={false}
        testID={`place.marker.${marker.placeId}`}
      />
    );
  }

  override render() {
    if (!this.isMapReadyToRender()) return null;
    const { markers, onRegionChange, showsUserLocation, style } = this.props;
    // `featuredColor` is meant for the bubbles and is no view style, so it is taken out before the
    // rest goes to the map.
    const { featuredColor: _, ...mapStyle } = style;
    return (
      <PlatformMap
        initialRegion={this.getInitialRegion()}
        minZoomLevel={LOWEST_ZOOM}
        showsUserLocation={showsUserLocation}
        onRegionChange={onRegionChange}
        style={mapStyle}
      >
        {markers.map((marker, index) => this.renderMarker(marker, index))}
      </PlatformMap>
    );
  }
}

/** A map of places and of the clusters that the backend makes of them. */
export const ServersideClusteredMapView = connectStyle(ext('ServersideClusteredMapView'), {
  over: 'trellik.ui.MapView',
})(ClusteredMapView);
