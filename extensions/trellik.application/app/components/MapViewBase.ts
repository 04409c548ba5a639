import { Component, type ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { afterInteractions } from '~/platform/device/interactions';
import { getCurrentPosition } from '~/platform/device/position';
import {
  type Coordinate,
  describeIcon,
  type MapPressEvent,
  type Region,
  type StyleInput,
} from '~/platform/kit';
import { sameContent } from '~/platform/resource-store';
import pinDark from '../assets/images/pin-dark.png';
import pinLight from '../assets/images/pin-light.png';
import { bindMethods } from '../services/bindMethods';

/** Callers may add fields of their own, which come back with the pressed marker. */
export interface MapMarker extends Coordinate {
  id?: string;
  title?: string;
  subtitle?: string;
  [field: string]: unknown;
}

export interface MapViewBaseProps {
  markers?: MapMarker[];
  /** Where the map opens; without deltas on the place itself. */
  initialRegion?: Coordinate & Partial<Region>;
  /** Selected at first; later only presses change the selection. */
  selectedMarker?: MapMarker;
  markerImage?: ImageSourcePropType;
  selectedMarkerImage?: ImageSourcePropType;
  /** Opens on the member's position. */
  focusUserLocation?: boolean;
  /** What screen readers call the places, whose titles don't show. */
  getMarkerName?(marker: MapMarker): string | undefined;
  onMarkerPressed?(marker: MapMarker | undefined): void;
  onRegionChanged?(region: Region): void;
  style?: StyleInput;
}

export interface MapViewBaseState {
  isReady: boolean;
  initialRegion?: Region;
  selectedMarker?: MapMarker;
}

const DEFAULT_REGION: Region = {
  latitude: 45.8109446,
  longitude: 15.9994209,
  latitudeDelta: 0.1,
  longitudeDelta: 0.1,
};
const ZOOM = { latitudeDelta: 0.01, longitudeDelta: 0.01 };

/**
 * Base of every map view: where the map opens, when it may be drawn, which
 * marker is selected and how markers look. A subclass draws the map.
 */
export abstract class MapViewBase<
  Props extends MapViewBaseProps = MapViewBaseProps,
  State extends MapViewBaseState = MapViewBaseState,
> extends Component<Props, State> {
  private waiting?: { cancel(): void };
  private hasEnded = false;

  constructor(props: Props) {
    super(props);
    bindMethods(this);
    this.state = { isReady: false, selectedMarker: props.selectedMarker } as State;
  }

  /** The place that a press event of the map names. */
  abstract getCoordinatesFromNativeEvent(event: MapPressEvent): Coordinate | undefined;

  override render(): ReactNode {
    return null;
  }

  override async componentDidMount() {
    const region = await this.resolveInitialRegion();
    if (this.hasEnded) return;
    this.setState({ initialRegion: { ...ZOOM, ...region } });
    this.waiting = afterInteractions(() => this.setState({ isReady: true }));
  }

  override componentWillUnmount() {
    this.hasEnded = true;
    this.waiting?.cancel();
  }

  private async resolveInitialRegion(): Promise<Coordinate> {
    const { focusUserLocation, initialRegion, markers = [] } = this.props;
    if (!focusUserLocation) return initialRegion ?? toCoordinate(markers[0]) ?? DEFAULT_REGION;
    try {
      return toCoordinate((await getCurrentPosition()).coords) ?? DEFAULT_REGION;
    } catch {
      return DEFAULT_REGION;
    }
  }

  getInitialRegion() {
    return this.state.initialRegion;
  }

  isMapReadyToRender() {
    return this.state.isReady;
  }

  onMarkerPress(event: MapPressEvent) {
    const { markers = [], onMarkerPressed } = this.props;
    const pressed = this.getCoordinatesFromNativeEvent(event);
    const selectedMarker = markers.find(
      ({ latitude, longitude }) =>
        latitude === pressed?.latitude && longitude === pressed?.longitude,
    );
    this.setState({ selectedMarker });
    onMarkerPressed?.(selectedMarker);
  }

  onRegionChange(region: Region) {
    this.props.onRegionChanged?.(region);
  }

  private isSelected(marker: MapMarker) {
    const { selectedMarker } = this.state;
    return selectedMarker !== undefined && sameContent(marker, selectedMarker);
  }

  /** The selected marker lies above all others. */
  getZindex(marker: MapMarker, index: number) {
    return this.isSelected(marker) ? (this.props.markers?.length ?? 0) : index;
  }

  getMarkerName(marker: MapMarker, index: number) {
    const { markers = [], getMarkerName } = this.props;
    const number = markers.length > 1 ? ` ${index + 1}` : '';
    return marker.title ?? getMarkerName?.(marker) ?? `${describeIcon('pin')}${number}`;
  }

  getMarkerImage(marker: MapMarker) {
    const { markerImage = pinLight, selectedMarkerImage = pinDark } = this.props;
    return this.isSelected(marker) ? selectedMarkerImage : markerImage;
  }
}

const toCoordinate = (place?: Coordinate): Coordinate | undefined =>
  place && { latitude: place.latitude, longitude: place.longitude };
