import { Marker } from 'react-native-maps';
import type { PlatformMarkerProps } from './mapTypes';

/** A place on a map; a press shows its title. */
export const PlatformMarker = ({ image, ...props }: PlatformMarkerProps) => (
  <Marker {...props} image={image as number | undefined} />
);
