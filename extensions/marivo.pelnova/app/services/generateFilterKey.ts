export const NO_FILTER_KEY = 'filter_none';

const isRecord = (value: unknown) =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const toText = (value: unknown) => (isRecord(value) ? JSON.stringify(value) : String(value));

/** The key under which a list with this filter (JSON text) is kept. */
export function generateFilterKey(filter: unknown): string {
  if (typeof filter !== 'string' || filter === '') return NO_FILTER_KEY;
  try {
    const parts = Object.entries(JSON.parse(filter) ?? {}).map(
      ([key, value]) => `${key}_${toText(value)}`,
    );
    return parts.join('-') || NO_FILTER_KEY;
  } catch {
    return NO_FILTER_KEY;
  }
}
