import { os } from '~/platform/device/system';
import type { Style } from './types';

export interface FontFaces {
  regular: string;
  bold: string;
  italic: string;
  boldItalic: string;
}

let families: Readonly<Record<string, FontFaces>> = {};

/** Names the loaded faces of each family; called once at start, before the first render. */
export const registerFontFaces = (faces: Readonly<Record<string, FontFaces>>): void => {
  families = faces;
};

const isBold = (weight: unknown): boolean => weight === 'bold' || Number(weight) >= 500;

function pickFace(faces: FontFaces, weight: unknown, style: unknown): string {
  if (style === 'italic') return isBold(weight) ? faces.boldItalic : faces.italic;
  return isBold(weight) ? faces.bold : faces.regular;
}

/** The registered face for a family, a weight and a style; an unknown family comes back as it is. */
export function resolveFontFamily(family: string, weight?: unknown, style?: unknown): string {
  const faces = typeof family === 'string' && families[family.replace(/-Regular$/, '')];
  return faces ? pickFace(faces, weight, style) : family;
}

/** The face carries the weight already; Android and browsers would draw a second bold over it. */
export const resolveFontWeight = <Weight>(weight: Weight): Weight | 'normal' =>
  weight === null || os() === 'ios' ? weight : 'normal';

export const resolveFontStyle = <FontStyle>(style: FontStyle): FontStyle => style;

const reported = new Set<string>();

/** A browser would draw a serif without a word. */
function reportUnknown(family: string) {
  if (reported.has(family) || Object.keys(families).length === 0) return;
  reported.add(family);
  console.error(`The app has no font "${family}": its texts show in another one.`);
}

/**
 * Puts the right face into a text style that names a whole family, or a face with another weight or
 * slant: style functions copy font descriptors as they are. Beside a face that is bold or slanted
 * itself, Android would look for one more, and draw the system's font.
 */
export function fitFontFace(style: Style): Style {
  const { fontFamily, fontWeight, fontStyle } = style;
  if (!fontFamily) return style;
  const name = Object.keys(families).find(
    (family) => family === fontFamily || Object.values(families[family]).includes(fontFamily),
  );
  if (!name) {
    reportUnknown(fontFamily);
    return style;
  }
  const { bold, italic, boldItalic } = families[name];
  const face = pickFace(
    families[name],
    fontFamily === bold || fontFamily === boldItalic ? 'bold' : fontWeight,
    fontFamily === italic || fontFamily === boldItalic ? 'italic' : fontStyle,
  );
  if (os() === 'ios') return face === fontFamily ? style : { ...style, fontFamily: face };
  const isPlain = (value: unknown) => !value || value === 'normal';
  if (face === fontFamily && isPlain(fontWeight) && isPlain(fontStyle)) return style;
  return { ...style, fontFamily: face, fontWeight: 'normal', fontStyle: 'normal' };
}
