import type { Style } from '../engine/kit';

/**
 * E-mail programs and editors write the widths of their own page, and heights to go with them. Here
 * a text has less room and needs more lines.
 */
export function fitStyle({ minWidth: _, ...style }: Style): Style {
  const { width, maxWidth, height, minHeight = 0, marginLeft, marginRight } = style;
  const isWidthFixed = typeof width === 'number';
  const widest = isWidthFixed && typeof maxWidth === 'number' ? Math.min(width, maxWidth) : width;
  // A share of the place counts without the margins.
  const hasMargin = marginLeft > 0 || marginRight > 0;
  const isHeightFixed = typeof height === 'number';
  return {
    ...style,
    ...(isWidthFixed && { width: widest, maxWidth: '100%' }),
    ...(hasMargin && width !== undefined && { width: undefined, maxWidth: widest }),
    ...(isHeightFixed && { height: undefined, minHeight: Math.max(height, minHeight) }),
  };
}
