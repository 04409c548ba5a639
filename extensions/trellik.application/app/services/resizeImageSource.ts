import { Dimensions, PixelRatio } from 'react-native';
import { hasAddress, type ResolvedPictureProps, setImagePropsTransformer } from '~/platform/kit';

const IMAGE_PROXY = 'https://images.tesmar.example/';

const screen = Dimensions.get('window');

/** Asks the image proxy for a picture in the size in which it is shown. */
export function resizeImageSource(props: ResolvedPictureProps): ResolvedPictureProps {
  const { source, style } = props;
  if (!hasAddress(source) || source.uri.startsWith('data:')) return props;
  const width = PixelRatio.getPixelSizeForLayoutSize(style.width ?? screen.width);
  const height = PixelRatio.getPixelSizeForLayoutSize(style.height ?? screen.height);
  const address = source.uri.replace('https://', 'ssl:').replace(/^.*:\/\//, '');
  const uri = `${IMAGE_PROXY}?url=${encodeURIComponent(address)}&w=${width}&t=fit&h=${height}`;
  return { ...props, source: { ...source, uri } };
}

/** Lets every picture of the app come through the image proxy. */
export function initializeApp(enabled: boolean) {
  if (enabled) setImagePropsTransformer(resizeImageSource);
}
