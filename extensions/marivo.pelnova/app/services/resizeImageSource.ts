import { Dimensions, PixelRatio } from 'react-native';
import { hasAddress, type ResolvedPictureProps } from '~/platform/kit';

const window = Dimensions.get('window');

let formatString = '';

/** An address with "{{url}}", "{{width}}", "{{height}}" and "{{transformation}}" in it. */
export function setResizeImageSourceFormatString(format: string) {
  formatString = format;
}

const toPixels = (length: unknown) =>
  typeof length === 'number' ? PixelRatio.getPixelSizeForLayoutSize(length) : undefined;

/** Lets the client's resizing service deliver a picture in the pixels of the box it is drawn in. */
export function resizeImageSource(props: ResolvedPictureProps): ResolvedPictureProps {
  const { source, skipTransform, style } = props;
  // In the browser, pictures packaged with the app have an address too, but a relative one.
  if (!formatString || !hasAddress(source) || skipTransform) return props;
  if (!/^https?:/i.test(source.uri)) return props;

  const width = toPixels(style?.width ?? window.width);
  const height = toPixels(style?.height ?? window.height);
  if (width === undefined || height === undefined) return props;

  const uri = formatString
    .replace('{{url}}', () => encodeURIComponent(source.uri))
    .replace('{{width}}', String(width))
    .replace('{{height}}', String(height))
    .replace('{{transformation}}', width === height ? 'square' : 'fit');
  return { ...props, source: { ...source, uri } };
}
