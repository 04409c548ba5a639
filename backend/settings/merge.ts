import { isRecord } from '~/backend/isRecord';

/** Lays a patch over a record, level by level; null takes a key away, a list replaces the old one. */
export function merge<T extends object>(base: T, patch: object): T {
  const result = { ...base } as Record<string, unknown>;
  for (const [key, value] of Object.entries(patch)) {
    if (value === null) delete result[key];
    else if (isRecord(value)) result[key] = merge(isRecord(result[key]) ? result[key] : {}, value);
    else result[key] = value;
  }
  return result as T;
}
