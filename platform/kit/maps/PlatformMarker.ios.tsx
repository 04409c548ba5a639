import { Image } from 'react-native';
import { Marker } from 'react-native-maps';
import { describeIcon } from '../engine';
import { getPinSize } from './getPinSize';
import type { PlatformMarkerProps } from './mapTypes';

/** A place on a map; a press shows its title. */
export function PlatformMarker({ image, children, ...props }: PlatformMarkerProps) {
  const label =
    props.accessibilityLabel ?? props.title ?? (children ? undefined : describeIcon('pin'));
  const marker = { ...props, accessibilityLabel: label };
  if (children || !image) return <Marker {...marker}>{children}</Marker>;
  // The package never loads a picture of its own here. Its middle would stand on the place, not its tip.
  const size = getPinSize(image);
  return (
    <Marker {...marker} centerOffset={{ x: 0, y: -size.height / 2 }}>
      <Image
        source={image}
        style={size}
        resizeMode="contain"
        accessible
        accessibilityLabel={label}
      />
    </Marker>
  );
}
