import { type ComponentType, type ReactNode, useEffect, useRef, useState } from 'react';
import { Image, ImageBackground, type ImageProps, TouchableOpacity } from 'react-native';

interface Size {
  width: number;
  height: number;
}

export interface ScalableImageProps extends Omit<ImageProps, 'width' | 'height'> {
  /** The wanted size; one of the two is enough. */
  width?: number;
  height?: number;
  maxWidth?: number;
  maxHeight?: number;
  onPress?: () => void;
  /** Hears of the size after every measurement. */
  onSize?: (size: Size) => void;
  /** Lies behind its children. */
  background?: boolean;
  children?: ReactNode;
}

type Limits = Pick<ScalableImageProps, 'width' | 'height' | 'maxWidth' | 'maxHeight'>;

/** The picture's size, scaled to the wanted one and capped by the largest ones. */
export function scaleToFit(picture: Size, { width, height, maxWidth, maxHeight }: Limits): Size {
  let scale = Math.min(
    width ? width / picture.width : Number.POSITIVE_INFINITY,
    height ? height / picture.height : Number.POSITIVE_INFINITY,
  );
  if (!Number.isFinite(scale)) scale = 1;
  if (maxWidth && picture.width * scale > maxWidth) scale = maxWidth / picture.width;
  if (maxHeight && picture.height * scale > maxHeight) scale = maxHeight / picture.height;
  return { width: picture.width * scale, height: picture.height * scale };
}

function measure(source: any): Promise<Size> {
  if (!source?.uri) return Promise.resolve(Image.resolveAssetSource(source));
  return new Promise((resolve, reject) => {
    Image.getSize(source.uri, (width, height) => resolve({ width, height }), reject);
  });
}

/** Most pictures are about as wide, so that little moves below them once they are there. */
const USUAL = { width: 4, height: 3 };

/** A picture that keeps its own proportions. */
export function ScalableImage({
  source,
  width,
  height,
  maxWidth,
  maxHeight,
  onPress,
  onSize,
  background,
  style,
  ...props
}: ScalableImageProps) {
  const [size, setSize] = useState<Size>();
  const reportSize = useRef(onSize);
  reportSize.current = onSize;
  const address = typeof source === 'object' && 'uri' in source ? source.uri : source;

  // biome-ignore lint/correctness/useExhaustiveDependencies: callers make the source record anew at every render.
  useEffect(() => {
    let isMounted = true;
    measure(source).then(
      (picture) => {
        if (!isMounted) return;
        const next = scaleToFit(picture, { width, height, maxWidth, maxHeight });
        setSize(next);
        reportSize.current?.(next);
      },
      (error) => {
        console.warn('The picture could not be measured', error);
        if (isMounted) setSize({ width: 0, height: 0 });
      },
    );
    return () => {
      isMounted = false;
    };
  }, [address, width, height, maxWidth, maxHeight]);

  const Picture: ComponentType<any> = background ? ImageBackground : Image;
  const place = size ?? (width ? scaleToFit(USUAL, { width, height, maxWidth, maxHeight }) : {});
  const picture = (
    <Picture
      {...props}
      source={source}
      style={[style, { width: undefined, height: undefined, ...place }]}
    />
  );
  return onPress ? <TouchableOpacity onPress={onPress}>{picture}</TouchableOpacity> : picture;
}
