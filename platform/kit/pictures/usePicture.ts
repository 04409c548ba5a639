import { useState } from 'react';
import type { ImageProps as NativeImageProps } from 'react-native';
import { type Style, type StyleConnection, type Themed, useResolvedStyle } from '../engine/kit';
import { getResizeMethod, hasAddress, type PictureSource, preparePicture } from './pictureProps';
import { useTries } from './useTries';
import { useWindowFit } from './useWindowFit';

export interface PictureProps extends Themed<Omit<NativeImageProps, 'source'>> {
  /** Without one, or with an empty address, the picture's area keeps its size. */
  source?: PictureSource;
  /** A packaged picture shown while the other loads and where there is none. */
  placeholderSource?: NativeImageProps['source'];
  /** Keeps the address out of the hands of the props transformer. */
  skipTransform?: boolean;
  /** "hero": the picture follows the screen's scrolling at half the speed. */
  animationName?: string;
}

export const picturePropKeys = ['resizeMode', 'tintColor', 'placeholderColor'];

export type Picture = ReturnType<typeof usePicture>;

/** Resolves what a picture draws: its box, and the image that goes into it. */
export function usePicture(
  connection: StyleConnection,
  {
    style,
    styleName,
    placeholderSource,
    onLoad,
    onError,
    animationName: _,
    ...props
  }: PictureProps,
) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const themed = resolved.style;
  const area = useWindowFit(resolved.native as Style);
  const { style: box, ...image } = preparePicture({ ...props, style: area });
  const source = image.source ?? placeholderSource;

  const [loaded, setLoaded] = useState<unknown>();
  const address = hasAddress(source) ? source.uri : source;
  const { attempt, fail } = useTries(address);
  const isWaiting = themed.placeholderColor && (!source || loaded !== address);

  return {
    resolved,
    // Android would stretch what it has for the smaller window.
    attempt: area === resolved.native ? attempt : `${attempt} at ${area.width}`,
    box: isWaiting ? { ...box, backgroundColor: themed.placeholderColor } : box,
    image: {
      ...image,
      source,
      defaultSource: placeholderSource,
      resizeMode: image.resizeMode ?? themed.resizeMode,
      resizeMethod: image.resizeMethod ?? getResizeMethod(source),
      tintColor: image.tintColor ?? themed.tintColor,
      onLoad: themed.placeholderColor
        ? (event) => {
            setLoaded(address);
            onLoad?.(event);
          }
        : onLoad,
      onError: (event) => {
        fail();
        onError?.(event);
      },
    } as NativeImageProps,
  };
}
