import { useState } from 'react';
import { Marker } from 'react-native-maps';
import { describeIcon } from '../engine';
import type { PlatformMarkerProps } from './mapTypes';
import { readCoordinate } from './regions';

/** A place on a map; a press shows its title. */
export function PlatformMarker({ image, zIndex, ...props }: PlatformMarkerProps) {
  const coordinate = readCoordinate(props.coordinate);
  // With another height, Android's package would lose markers and leave a second copy of this one.
  const [firstZIndex] = useState(zIndex);
  if (!coordinate) return null;
  return (
    <Marker
      accessibilityLabel={props.title ?? (props.children ? undefined : describeIcon('pin'))}
      {...props}
      coordinate={coordinate}
      zIndex={firstZIndex}
      image={image as number | undefined}
    />
  );
}
