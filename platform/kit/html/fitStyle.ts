import type { Style } from '../engine/kit';

/**
 * E-mail programs and editors write the widths of their own page, and heights to go with them. Here
 * a text has less room and needs more lines.
 */
export function fitStyle({ minWidth: _, ...style }: Style): Style {
  const { width, maxWidth, height, minHeight = 0 } = style;
  const isWidthFixed = typeof width === 'number';
  const isHeightFixed = typeof height === 'number';
  return {
    ...style,
    ...(isWidthFixed && {
      width: typeof maxWidth === 'number' ? Math.min(width, maxWidth) : width,
      maxWidth: '100%',
    }),
    ...(isHeightFixed && { height: undefined, minHeight: Math.max(height, minHeight) }),
  };
}
