import { Image, type ImageSourcePropType } from 'react-native';

const SIDE = 40;

/** Packaged pictures know their size, those from the web get one. */
export function getPinSize(image: ImageSourcePropType) {
  const { width, height } = Image.resolveAssetSource(image) ?? {};
  return width && height ? { width, height } : { width: SIDE, height: SIDE };
}
