const isSame = (before: readonly unknown[], after: readonly unknown[]) =>
  before.length === after.length && before.every((item, i) => item === after[i]);

/** Nearly all records are fine, and whole answers go through here: only the others cost a copy. */
function cleanRecord(record: object) {
  let changes: Map<string, unknown> | undefined;
  for (const key in record) {
    const value = record[key as keyof typeof record];
    if (typeof value !== 'object') continue;
    const kept = clean(value);
    if (kept === value) continue;
    changes ??= new Map();
    changes.set(key, kept);
  }
  if (!changes) return record;
  const entries = Object.entries(record).map(([key, value]) => [
    key,
    changes.has(key) ? changes.get(key) : value,
  ]);
  return Object.fromEntries(entries.filter(([, value]) => value !== undefined));
}

function clean(value: unknown): unknown {
  if (typeof value !== 'object') return value;
  if (value === null) return undefined;
  if (!Array.isArray(value)) return cleanRecord(value);
  const kept = value.map(clean);
  return isSame(value, kept) ? value : kept.filter((item) => item !== undefined);
}

/**
 * An answer without what it calls null, in records and lists at any depth. Servers send null for
 * "nothing"; inside the app that is missing, so that one check and every default apply. An answer
 * that holds no null comes back as the same object.
 */
export const withoutNull = clean as <T>(answer: T) => T;
