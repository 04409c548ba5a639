import { StyleSheet } from 'react-native';
import { changeColorAlpha, INCLUDE } from '~/platform/kit';
import { getFontStyles } from './getFontStyles';

/** The thinnest line that the screen draws. */
export const HAIRLINE = StyleSheet.hairlineWidth;

/** A font of the theme: any member may be missing. */
export interface Font {
  color?: string;
  backgroundColor?: string;
  fontFamily?: string;
  fontSize?: number;
  fontStyle?: string;
  fontWeight?: string;
}

/** The face of a font, or of its family at another weight. */
export const face = ({ fontFamily, fontWeight, fontStyle }: Font, weight?: string) =>
  weight ? getFontStyles(fontFamily, weight) : getFontStyles(fontFamily, fontWeight, fontStyle);

/** Takes over what the named top-level entries of the finished tree hold. */
export const include = (...names: string[]) => ({ [INCLUDE]: names });

export const faded = (color: string | undefined, alpha: number) =>
  color && changeColorAlpha(color, alpha);

/** Part of a length; a length that the theme doesn't give stays without value. */
export const times = (length: number | undefined, factor: number) =>
  typeof length === 'number' ? length * factor : undefined;

export const plus = (length: number | undefined, more: number) =>
  typeof length === 'number' ? length + more : undefined;

/** The line height of most texts. */
export const lineHeight = (font: Font) => times(font.fontSize, 1.2);
