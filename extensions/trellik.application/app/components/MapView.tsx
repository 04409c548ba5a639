import { connectStyle, PlatformMap, PlatformMarker, type Style } from '~/platform/kit';
import { MapViewBase, type MapViewBaseProps } from './MapViewBase';

/** What the view doesn't know is an option of the platform's map. */
interface Props extends MapViewBaseProps {
  style: Style;
  [option: string]: any;
}

class PlainMapView extends MapViewBase<Props> {
  getCoordinatesFromNativeEvent(event: any) {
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
