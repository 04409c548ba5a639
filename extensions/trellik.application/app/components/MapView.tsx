import {
  connectStyle,
  type MapPressEvent,
  PlatformMap,
  type PlatformMapProps,
  PlatformMarker,
  type Style,
} from '~/platform/kit';
import { MapViewBase, type MapViewBaseProps } from './MapViewBase';

/** What isn't the view's own goes to the platform's map. */
type Props = MapViewBaseProps &
  Omit<PlatformMapProps, keyof MapViewBaseProps | 'style'> & { style: Style };

class PlainMapView extends MapViewBase<Props> {
  getCoordinatesFromNativeEvent(event: MapPressEvent) {
    return event.nativeEvent.coordinate;
  }

  override render() {
    if (!this.isMapReadyToRender()) return null;
    const { markers = [] } = this.props;
    return (
      <PlatformMap
        onRegionChange={this.onRegionChange}
        onMarkerPress={this.onMarkerPress}
        {...this.props}
        initialRegion={this.props.initialRegion ?? this.getInitialRegion()}
      >
        {markers.map((marker, index) => (
          <PlatformMarker
            // biome-ignore lint/suspicious/noArrayIndexKey: markers may share a place and have no id
            key={index}
            coordinate={marker}
            title={marker.title}
            description={marker.subtitle}
            accessibilityLabel={this.getMarkerName(marker, index)}
            zIndex={this.getZindex(marker, index)}
            image={this.getMarkerImage(marker)}
          />
        ))}
      </PlatformMap>
    );
  }
}

/** A map with markers, one of which can be selected. */
export const MapView = connectStyle('trellik.ui.MapView')(PlainMapView);
