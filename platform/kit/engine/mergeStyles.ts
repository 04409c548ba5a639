import type { Style } from './types';

export function isRecord(value: unknown): value is Style {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
}

function mergeValue(key: string, under: unknown, over: unknown): unknown {
  if (isRecord(over) && isRecord(under)) return mergeTwo(under, over);
  // Half of one transform and half of another would move things nobody asked for.
  if (Array.isArray(over) && Array.isArray(under) && key !== 'transform') {
    const merged = under.slice();
    over.forEach((item, index) => {
      if (item !== undefined) merged[index] = mergeValue('', merged[index], item);
    });
    return merged;
  }
  return over;
}

function mergeTwo(under: Style, over: Style): Style {
  const merged: Record<string, unknown> = { ...under };
  for (const key in over) {
    const value = over[key];
    if (value !== undefined) merged[key] = mergeValue(key, merged[key], value);
  }
  return merged;
}

/**
 * Merges style records deeply into a new one. Later records win, an unset value leaves the
 * earlier one in place, lists are merged position by position. The records are not changed.
 */
export const mergeStyles = (...records: readonly (Style | null | undefined)[]): Style =>
  records.reduce<Style>((merged, record) => (record ? mergeTwo(merged, record) : merged), {});
