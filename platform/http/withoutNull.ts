const isSame = (before: readonly unknown[], after: readonly unknown[]) =>
  before.length === after.length && before.every((item, i) => item === after[i]);

function cleanRecord(record: object) {
  const values = Object.values(record);
  const kept = values.map(clean);
  if (isSame(values, kept)) return record;
  const entries = Object.keys(record).map((key, i) => [key, kept[i]]);
  return Object.fromEntries(entries.filter(([, value]) => value !== undefined));
}

function clean(value: unknown): unknown {
  if (typeof value !== 'object') return value;
  if (value === null) return undefined;
  if (!Array.isArray(value)) return cleanRecord(value);
  const kept = value.map(clean).filter((item) => item !== undefined);
  return isSame(value, kept) ? value : kept;
}

/**
 * An answer without what it calls null, in records and lists at any depth. Servers send null for
 * "nothing"; inside the app that is missing, so that one check and every default apply. An answer
 * that holds no null comes back as the same object.
 */
export const withoutNull = clean as <T>(answer: T) => T;
