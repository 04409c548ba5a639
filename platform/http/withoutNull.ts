type Fields = Record<string, unknown>;

/** Whole answers go through here. Nearly all they hold is fine, so a look comes before any copy. */
function holdsNull(value: object | null): boolean {
  if (value === null) return true;
  if (Array.isArray(value)) {
    return value.some((item) => typeof item === 'object' && holdsNull(item));
  }
  for (const key in value) {
    const member = (value as Fields)[key];
    if (typeof member === 'object' && holdsNull(member)) return true;
  }
  return false;
}

function clean(value: unknown): unknown {
  if (typeof value !== 'object' || !holdsNull(value)) return value;
  if (value === null) return undefined;
  if (Array.isArray(value)) return value.map(clean).filter((item) => item !== undefined);
  const copy: Fields = {};
  for (const key in value) {
    const kept = clean((value as Fields)[key]);
    if (kept !== undefined) copy[key] = kept;
  }
  return copy;
}

/**
 * An answer without what it calls null, in records and lists at any depth. Servers send null for
 * "nothing"; inside the app that is missing, so that one check and every default apply. An answer
 * that holds no null comes back as the same object.
 */
export const withoutNull = clean as <T>(answer: T) => T;
