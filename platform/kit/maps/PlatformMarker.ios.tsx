import { useState } from 'react';
import { Image, type ImageProps, type ImageSourcePropType } from 'react-native';
import { Marker } from 'react-native-maps';
import { describeIcon } from '../engine';
import { preparePicture } from '../pictures/pictureProps';
import type { PlatformMarkerProps } from './mapTypes';
import { readNames } from './readNames';
import { readCoordinate } from './regions';

/** Packaged pictures know their size, others get one. */
function getSize(image: ImageSourcePropType) {
  const { width, height } = Image.resolveAssetSource(image) ?? {};
  return width && height ? { width, height } : { width: 40, height: 40 };
}

/** A place on a map; a press shows its title. */
export function PlatformMarker({ image, zIndex, children, ...props }: PlatformMarkerProps) {
  // Another height would take the pin out and put it in again, and all pins would blink.
  const [firstZIndex] = useState(zIndex);
  const coordinate = readCoordinate(props.coordinate);
  if (!coordinate) return null;
  const names = readNames(props);
  const label = names.accessibilityLabel ?? (children ? undefined : describeIcon('pin'));
  const place = { coordinate, zIndex: firstZIndex };
  const marker = { ...props, ...names, ...place, accessibilityLabel: label };
  if (children || !image) return <Marker {...marker}>{children}</Marker>;
  // The package never loads a picture of its own here. Its middle would stand on the place, not its tip.
  const size = getSize(image);
  const { source } = preparePicture({ source: image, style: size }) as ImageProps;
  return (
    <Marker {...marker} centerOffset={{ x: 0, y: -size.height / 2 }}>
      <Image
        source={source}
        style={size}
        resizeMode="contain"
        accessible
        accessibilityLabel={label}
      />
    </Marker>
  );
}
