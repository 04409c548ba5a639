import { useContext, useEffect, useRef, useState } from 'react';
import { Image as NativeImage } from 'react-native';
import { flattenStyle } from '../engine/flattenStyle';
import type { StyleInput } from '../engine/kit';
import { Image } from '../pictures';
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

interface Size {
  width: number;
  height: number;
}

// Callers' styles are made for boxes that grow; a picture keeps the height that it needs.
const keepsSize = { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' };

/** A picture in a text: as large as it says or is, but never wider than the text. */
export function HtmlImage({ source, alt, width, height, style, onLoadEnd }: HtmlImageProps) {
  const maxWidth = useContext(MaxWidth);
  const own = flattenStyle(style) ?? {};
  const wanted = {
    width: toPoints(own.width ?? width, maxWidth),
    height: toPoints(own.height ?? height, 0),
  };
  const isMeasured = wanted.width > 0 && wanted.height > 0;
  const natural = useNaturalSize(isMeasured ? undefined : source.uri, onLoadEnd);
  if (natural === 'unknown') return alt ? <Caption>{alt}</Caption> : null;
  const size = isMeasured ? wanted : natural && complete(wanted, natural);
  if (!source.uri || !size) return null;
  return (
    <Image
      source={source}
      accessibilityLabel={alt}
      style={[own, shrink(size, maxWidth), keepsSize]}
      onLoadEnd={onLoadEnd}
    />
  );
}

/** The picture's own size; "unknown" where it can't be loaded, and nothing until that is clear. */
function useNaturalSize(uri?: string, onFail?: () => void) {
  const [measured, setMeasured] = useState<{ uri: string; size: Size | 'unknown' }>();
  const fail = useRef(onFail);
  fail.current = onFail;
  useEffect(() => {
    if (!uri) return;
    let isCurrent = true;
    NativeImage.getSize(
      uri,
      (width, height) => isCurrent && setMeasured({ uri, size: { width, height } }),
      () => {
        if (!isCurrent) return;
        setMeasured({ uri, size: 'unknown' });
        fail.current?.();
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [uri]);
  return measured?.uri === uri ? measured?.size : undefined;
}

/** 0 stands for a length that is missing or can't be read. */
function toPoints(length: number | string | undefined, whole: number): number {
  const number = Number.parseFloat(String(length)) || 0;
  return String(length).endsWith('%') ? (number / 100) * whole : number;
}

function complete({ width, height }: Size, natural: Size): Size {
  if (width > 0) return { width, height: (width / natural.width) * natural.height };
  if (height > 0) return { width: (height / natural.height) * natural.width, height };
  return natural;
}

function shrink({ width, height }: Size, maxWidth: number): Size {
  const scale = Math.min(1, maxWidth / width);
  return { width: width * scale, height: height * scale };
}
