export const NO_FILTER_KEY = 'filter_none';

/** The key under which a list with this filter (JSON text) is kept. */
export function generateFilterKey(filter: unknown): string {
  if (typeof filter !== 'string' || filter === '') return NO_FILTER_KEY;
  try {
    const parts = Object.entries(JSON.parse(filter) ?? {}).map(([key, value]) => `${key}_${value}`);
    return parts.join('-') || NO_FILTER_KEY;
  } catch {
    return NO_FILTER_KEY;
  }
}
