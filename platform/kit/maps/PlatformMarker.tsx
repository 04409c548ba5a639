import { Marker } from 'react-native-maps';
import type { PlatformMarkerProps } from './mapTypes';
import { useMarker } from './useMarker';

/** A place on a map; a press shows its title. */
export function PlatformMarker({ image, ...props }: PlatformMarkerProps) {
  const marker = useMarker(props);
  return marker ? <Marker {...marker} image={image as number | undefined} /> : null;
}
