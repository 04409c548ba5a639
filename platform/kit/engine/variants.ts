import { mergeStyles } from './mergeStyles';
import type { Style } from './types';

export const splitNames = (styleName: string | undefined): string[] =>
  styleName ? [...new Set(styleName.split(/\s+/).filter(Boolean))] : [];

/** The variants that the names call for, in the order of the names, without the plain keys. */
export const pickVariants = (record: Style, names: readonly string[]): Style[] =>
  names
    .filter((name) => record[`.${name}`])
    .map((name) => applyVariants(record[`.${name}`], names));

/** A record's plain keys with the variants laid over them; nested variants need both names. */
export function applyVariants(record: Style, names: readonly string[]): Style {
  const plain: Record<string, unknown> = {};
  let hasVariants = false;
  for (const key in record) {
    if (key.charCodeAt(0) === 46) hasVariants = true;
    else plain[key] = record[key];
  }
  if (!hasVariants) return record;
  return names.length > 0 ? mergeStyles(plain, ...pickVariants(record, names)) : plain;
}
