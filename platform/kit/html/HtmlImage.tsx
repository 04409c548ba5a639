import { useContext, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { flattenStyle } from '../engine/flattenStyle';
import type { StyleInput } from '../engine/kit';
import { Image, type PictureSize, usePictureSize } from '../pictures';
import { Caption } from '../texts';
import { MaxWidth } from './MaxWidth';
import type { PassProps } from './types';

export interface HtmlImageProps {
  source: { uri?: string };
  alt?: string;
  /** As written in the attribute: a number or a text. */
  width?: number | string;
  height?: number | string;
  style?: StyleInput;
  passProps?: PassProps;
  /** Called when the picture has loaded or failed. */
  onLoadEnd?: () => void;
}

// Callers' styles are made for boxes that grow; a picture keeps the height that it needs.
const keepsSize = { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' };

/** A picture in a text: as large as it says or is, but never wider than the text. */
export function HtmlImage({ source, alt, width, height, style, onLoadEnd }: HtmlImageProps) {
  const [room, setRoom] = useState(Number.POSITIVE_INFINITY);
  const maxWidth = Math.min(useContext(MaxWidth), room);
  const own = flattenStyle(style) ?? {};
  const wanted = {
    width: toPoints(own.width ?? width, maxWidth),
    height: toPoints(own.height ?? height, 0),
  };
  const isMeasured = wanted.width > 0 && wanted.height > 0;
  const { size: natural, hasFailed } = usePictureSize(isMeasured ? undefined : source.uri);
  const reportEnd = useRef(onLoadEnd);
  reportEnd.current = onLoadEnd;
  useEffect(() => {
    if (hasFailed) reportEnd.current?.();
  }, [hasFailed]);

  if (hasFailed) return alt ? <Caption>{alt}</Caption> : null;
  const size = isMeasured ? wanted : natural && complete(wanted, natural);
  if (!source.uri || !size) return null;
  const fitted = shrink(size, maxWidth);
  return (
    // Lists, tables and gutters leave less room than the text as a whole.
    <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width || room)}>
      <Image
        source={source}
        accessibilityLabel={alt}
        style={[own, fitted, keepsSize]}
        onLoadEnd={onLoadEnd}
      />
    </View>
  );
}

/** 0 stands for a length that is missing or can't be read. */
function toPoints(length: number | string | undefined, whole: number): number {
  const number = Number.parseFloat(String(length)) || 0;
  return String(length).endsWith('%') ? (number / 100) * whole : number;
}

function complete({ width, height }: PictureSize, natural: PictureSize): PictureSize {
  if (width > 0) return { width, height: (width / natural.width) * natural.height };
  if (height > 0) return { width: (height / natural.height) * natural.width, height };
  return natural;
}

function shrink({ width, height }: PictureSize, maxWidth: number): PictureSize {
  const scale = Math.min(1, maxWidth / width);
  return { width: width * scale, height: height * scale };
}
