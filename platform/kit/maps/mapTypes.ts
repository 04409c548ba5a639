import type { ReactNode, Ref } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { StyleInput } from '../engine/kit';

export interface Coordinate {
  latitude: number;
  longitude: number;
}

/** What a map shows: its centre and how many degrees it spans. */
export interface Region extends Coordinate {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapPressEvent {
  nativeEvent: {
    coordinate: Coordinate;
    /** "marker-press" on markers. */
    action?: string;
  };
}

export interface PlatformMapRef {
  animateToRegion(region: Region, milliseconds?: number): void;
}

export interface PlatformMapProps {
  ref?: Ref<PlatformMapRef>;
  /** Where the map opens. Without deltas it shows the surroundings of the place. */
  initialRegion?: Partial<Region> | null;
  /** Where the map is held: each other one moves it. */
  region?: Partial<Region> | null;
  onRegionChange?: (region: Region) => void;
  onPress?: (event: MapPressEvent) => void;
  onMarkerPress?: (event: MapPressEvent) => void;
  showsUserLocation?: boolean;
  minZoomLevel?: number;
  scrollEnabled?: boolean;
  rotateEnabled?: boolean;
  pitchEnabled?: boolean;
  style?: StyleInput;
  styleName?: string;
  testID?: string;
  children?: ReactNode;
}

export interface PlatformMarkerProps {
  coordinate: Coordinate;
  title?: string;
  description?: string;
  /** What screen readers call a place whose title doesn't show. */
  accessibilityLabel?: string;
  image?: ImageSourcePropType;
  /** Higher ones lie above. */
  zIndex?: number;
  /** Whether the child view may change after it was first drawn. */
  tracksViewChanges?: boolean;
  onPress?: (event: MapPressEvent) => void;
  testID?: string;
  /** Drawn in place of the image. */
  children?: ReactNode;
}
