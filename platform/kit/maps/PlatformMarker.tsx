import { useState } from 'react';
import { Marker } from 'react-native-maps';
import { describeIcon } from '../engine';
import type { PlatformMarkerProps } from './mapTypes';
import { readNames } from './readNames';
import { readCoordinate } from './regions';

/** A place on a map; a press shows its title. */
export function PlatformMarker({ image, zIndex, ...props }: PlatformMarkerProps) {
  const coordinate = readCoordinate(props.coordinate);
  // With another height, Android's package would lose markers and leave a second copy of this one.
  const [firstZIndex] = useState(zIndex);
  if (!coordinate) return null;
  const names = readNames(props);
  const label = names.accessibilityLabel ?? (props.children ? undefined : describeIcon('pin'));
  return (
    <Marker
      {...props}
      {...names}
      accessibilityLabel={label}
      coordinate={coordinate}
      zIndex={firstZIndex}
      image={image as number | undefined}
    />
  );
}
