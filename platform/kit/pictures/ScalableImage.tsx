import { type ReactNode, useEffect, useRef } from 'react';
import {
  Image,
  ImageBackground,
  type ImageErrorEventData,
  type ImageProps,
  type NativeSyntheticEvent,
  TouchableOpacity,
} from 'react-native';
import { flattenStyle, type StyleInput, toNativeStyle } from '../engine/kit';
import { getResizeMethod, hasAddress, toLoadable } from './pictureProps';
import { type PictureSize, usePictureSize } from './usePictureSize';
import { useTries } from './useTries';

export interface ScalableImageProps extends Omit<ImageProps, 'width' | 'height'> {
  /** The wanted size; one of the two is enough. */
  width?: number;
  height?: number;
  maxWidth?: number;
  maxHeight?: number;
  onPress?: () => void;
  /** Hears of the size after every measurement. */
  onSize?: (size: PictureSize) => void;
  /** Lies behind its children. */
  background?: boolean;
  children?: ReactNode;
}

type Limits = Pick<ScalableImageProps, 'width' | 'height' | 'maxWidth' | 'maxHeight'>;

/** The picture's size, scaled to the wanted one and capped by the largest ones. */
export function scaleToFit(
  picture: PictureSize,
  { width, height, maxWidth, maxHeight }: Limits,
): PictureSize {
  let scale = Math.min(
    width ? width / picture.width : Number.POSITIVE_INFINITY,
    height ? height / picture.height : Number.POSITIVE_INFINITY,
  );
  if (!Number.isFinite(scale)) scale = 1;
  if (maxWidth && picture.width * scale > maxWidth) scale = maxWidth / picture.width;
  if (maxHeight && picture.height * scale > maxHeight) scale = maxHeight / picture.height;
  return { width: picture.width * scale, height: picture.height * scale };
}

/** What most pictures need, so that little moves when the real size comes. */
const USUAL_PROPORTIONS = 4 / 3;

/** The place that is kept until the picture is measured. */
const keepPlace = (limits: Limits): Partial<PictureSize> =>
  limits.width
    ? scaleToFit({ width: USUAL_PROPORTIONS, height: 1 }, limits)
    : { height: limits.height };

/** A packaged picture knows its size. */
const getPackagedSize = (source: ImageProps['source']): PictureSize | undefined =>
  source && !hasAddress(source) ? Image.resolveAssetSource(source) : undefined;

/** A picture that keeps its own proportions. */
export function ScalableImage({
  source,
  width,
  height,
  maxWidth,
  maxHeight,
  onPress,
  onSize,
  onError,
  background,
  style,
  ...props
}: ScalableImageProps) {
  const loadable = toLoadable(source);
  const address = hasAddress(source) ? source.uri : undefined;
  const measured = usePictureSize(address);
  const { attempt, fail } = useTries(address);
  const reportSize = useRef(onSize);
  reportSize.current = onSize;

  const limits = { width, height, maxWidth, maxHeight };
  const picture = getPackagedSize(loadable) ?? measured.size;
  const size = picture && scaleToFit(picture, limits);
  const place = size ?? (measured.hasFailed ? undefined : keepPlace(limits));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new picture of the same size counts, too.
  useEffect(() => {
    if (size) reportSize.current?.(size);
  }, [address, size?.width, size?.height]);

  const Picture = (background ? ImageBackground : Image) as typeof Image;
  const drawing = (
    <Picture
      // Android would stretch what it has for a narrower place.
      key={`${attempt} at ${width}`}
      resizeMethod={getResizeMethod(source)}
      {...props}
      source={loadable}
      style={[
        toNativeStyle(flattenStyle(style as StyleInput) ?? {}).style,
        { width: place?.width, height: place?.height },
      ]}
      onError={(event: NativeSyntheticEvent<ImageErrorEventData>) => {
        fail();
        onError?.(event);
      }}
    />
  );
  return onPress ? <TouchableOpacity onPress={onPress}>{drawing}</TouchableOpacity> : drawing;
}
