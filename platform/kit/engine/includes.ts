import { isRecord, mergeStyles } from './mergeStyles';
import type { Style } from './types';

/** Key whose value lists the top-level entries that a record takes over. */
export const INCLUDE = '@include';

/**
 * Gives an entry of the tree with all its includes, at every depth, put in place. A record's own
 * keys win over included ones, later fragments over earlier ones.
 */
export function expandEntry(tree: Style, name: string, within: readonly string[] = []): Style {
  const entry = tree[name];
  if (!isRecord(entry)) {
    if (within.length > 0 && __DEV__) {
      console.warn(`"${within[0]}" includes "${name}", which the theme does not define.`);
    }
    return {};
  }
  return expandRecord(tree, entry, [...within, name]);
}

function expandRecord(tree: Style, record: Style, within: readonly string[]): Style {
  const own: Record<string, unknown> = {};
  for (const key in record) {
    if (key === INCLUDE) continue;
    const value = record[key];
    own[key] = isRecord(value) ? expandRecord(tree, value, within) : value;
  }
  const included: readonly string[] = record[INCLUDE] ?? [];
  if (included.length === 0) return own;
  const fragments = included
    .filter((name) => !within.includes(name))
    .map((name) => expandEntry(tree, name, within));
  return mergeStyles(...fragments, own);
}
