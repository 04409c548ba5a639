import type { ReactNode } from 'react';
import type { ImageSourcePropType, ViewProps } from 'react-native';
import { type Coordinate, connectStyle, type Region, type Style, View } from '~/platform/kit';
import { MapView } from './MapView';
import type { MapMarker } from './MapViewBase';

interface Props {
  initialRegion?: Coordinate & Partial<Region>;
  markers?: MapMarker[];
  selectedMarker?: MapMarker;
  markerImage?: ImageSourcePropType;
  /** Holds the map in place. */
  region?: Region;
  scrollEnabled?: boolean;
  rotateEnabled?: boolean;
  pitchEnabled?: boolean;
  style: Style;
  children?: ReactNode;
}

/** Presses go to what stands around a still map; in browsers its markers would take them. */
const STILL = { pointerEvents: 'none', inert: true } as ViewProps;

/** A still map for a details page. */
export const InlineMap = connectStyle('trellik.ui.InlineMap')(
  ({
    scrollEnabled = false,
    rotateEnabled = false,
    pitchEnabled = false,
    style,
    children,
    ...map
  }: Props) => (
    <View style={style}>
      <View styleName="fill-parent" {...(!scrollEnabled && STILL)}>
        <MapView
          initialRegion={map.initialRegion}
          markers={map.markers}
          selectedMarker={map.selectedMarker}
          markerImage={map.markerImage}
          region={map.region}
          scrollEnabled={scrollEnabled}
          rotateEnabled={rotateEnabled}
          pitchEnabled={pitchEnabled}
        />
      </View>
      {children && <View>{children}</View>}
    </View>
  ),
);
