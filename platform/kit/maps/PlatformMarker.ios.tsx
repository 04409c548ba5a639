import { Image, type ImageProps, type ImageSourcePropType } from 'react-native';
import { Marker } from 'react-native-maps';
import { preparePicture } from '../pictures/pictureProps';
import type { PlatformMarkerProps } from './mapTypes';
import { useMarker } from './useMarker';

/** Packaged pictures know their size, others get one. */
function getSize(image: ImageSourcePropType) {
  const { width, height } = Image.resolveAssetSource(image) ?? {};
  return width && height ? { width, height } : { width: 40, height: 40 };
}

/** A place on a map; a press shows its title. */
export function PlatformMarker({ image, ...props }: PlatformMarkerProps) {
  const marker = useMarker(props);
  if (!marker) return null;
  if (marker.children || !image) return <Marker {...marker} />;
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
        accessibilityLabel={marker.accessibilityLabel}
      />
    </Marker>
  );
}
