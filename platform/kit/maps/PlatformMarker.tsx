import { Marker } from 'react-native-maps';
import { describeIcon } from '../engine';
import type { PlatformMarkerProps } from './mapTypes';

/** A place on a map; a press shows its title. */
export const PlatformMarker = ({ image, ...props }: PlatformMarkerProps) => (
  <Marker
    accessibilityLabel={props.title ?? (props.children ? undefined : describeIcon('pin'))}
    {...props}
    image={image as number | undefined}
  />
);
