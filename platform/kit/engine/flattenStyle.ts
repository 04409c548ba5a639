import { mergeStyles } from './mergeStyles';
import type { Style, StyleInput } from './types';

const pairs = new WeakMap<Style, WeakMap<Style, Style>>();

// A list is written anew at every render, its records often are not: the same two records give
// the same merged record, so that the result can be remembered by identity.
function mergePair(under: Style, over: Style): Style {
  let merges = pairs.get(under);
  if (!merges) {
    merges = new WeakMap();
    pairs.set(under, merges);
  }
  let merged = merges.get(over);
  if (!merged) {
    merged = mergeStyles(under, over);
    merges.set(over, merged);
  }
  return merged;
}

/** One record for whatever a component was given as `style`; undefined when that is nothing. */
export function flattenStyle(style: StyleInput): Style | undefined {
  if (!Array.isArray(style)) return (style as Style) || undefined;
  let flat: Style | undefined;
  for (const item of style) {
    const record = flattenStyle(item);
    if (record) flat = flat ? mergePair(flat, record) : record;
  }
  return flat;
}
