import { useState } from 'react';
import { Marker } from 'react-native-maps';
import { describeIcon } from '../engine';
import type { PlatformMarkerProps } from './mapTypes';

/** A place on a map; a press shows its title. */
export function PlatformMarker({ image, zIndex, ...props }: PlatformMarkerProps) {
  // With another height, Android's package would lose markers and leave a second copy of this one.
  const [firstZIndex] = useState(zIndex);
  return (
    <Marker
      accessibilityLabel={props.title ?? (props.children ? undefined : describeIcon('pin'))}
      {...props}
      zIndex={firstZIndex}
      image={image as number | undefined}
    />
  );
}
