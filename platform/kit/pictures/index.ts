export { Image, type ImageProps } from './Image';
export { ImageBackground, type ImageBackgroundProps } from './ImageBackground';
export { LinearGradient, type LinearGradientProps } from './LinearGradient';
export {
  hasAddress,
  type PictureSource,
  type ResolvedPictureProps,
  setImagePropsTransformer,
} from './pictureProps';
export { ScalableImage, type ScalableImageProps } from './ScalableImage';
export { StatusBar } from './StatusBar';
export { type PictureSize, usePictureSize } from './usePictureSize';
export { useTries } from './useTries';
