import { drawShadow } from './drawShadow';
import { readMeasure } from './measures';
import { isRecord } from './mergeStyles';
import type { Style } from './types';

const isAnimatedValue = (value: unknown): boolean =>
  typeof (value as { __getValue?: unknown } | null | undefined)?.__getValue === 'function';

const isAnimated = (value: unknown): boolean =>
  Array.isArray(value)
    ? value.some((item) => isRecord(item) && Object.values(item).some(isAnimatedValue))
    : isAnimatedValue(value);

export interface NativeStyle {
  readonly style: Style;
  /** Whether an animated value is among the properties. */
  readonly animated: boolean;
}

/**
 * What a primitive can draw of a resolved record: no named parts, no functions, and none of the
 * keys that the component reads as props.
 */
export function toNativeStyle(record: Style, propKeys: readonly string[] = []): NativeStyle {
  const style: Record<string, unknown> = {};
  let animated = false;
  for (const key in record) {
    const value = readMeasure(key, record[key]);
    if (typeof value === 'object' && value !== null) {
      if (isRecord(value) && key !== 'shadowOffset' && key !== 'textShadowOffset') continue;
      animated ||= isAnimated(value);
    } else if (typeof value === 'function' || value === undefined) continue;
    // The size of the content on phones, which is the default; in browsers no size at all.
    if (key === 'flex' && value === 0) continue;
    if (!propKeys.includes(key)) style[key] = value;
  }
  return { style: drawShadow(style), animated };
}
