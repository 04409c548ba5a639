import {
  resolveFontFamily,
  resolveFontStyle,
  resolveFontWeight,
  resolveVariable,
  type Style,
} from '~/platform/kit';

type FontValue = string | null;

/** The face of a family at a weight; without a family that of the theme's body text. */
export function getFontStyles(
  fontFamily: FontValue = '',
  fontWeight: FontValue = 'normal',
  fontStyle: FontValue = 'normal',
): Style {
  const family = fontFamily || resolveVariable('text.fontFamily');
  if (typeof family !== 'string' || !family) return {};
  return {
    fontFamily: resolveFontFamily(family, fontWeight, fontStyle),
    fontWeight: resolveFontWeight(fontWeight),
    fontStyle: resolveFontStyle(fontStyle),
  };
}
