/**
 * Tests requirements against values that the caller looks up. Without a list everything passes; an
 * entry without a key, or with allowed_values that are no list, fails with a warning. Values are
 * compared without conversion, so "1" does not match 1, and an entry that omits allowed_values
 * fails.
 */
interface Requirement {
  key?: string;
  allowed_values?: unknown[];
}

/** Whether every requirement holds, of what `resolve` gives for its key. */
export function areRequirementsMet(
  requirements: unknown,
  resolve: (key: string) => unknown,
): boolean {
  if (!Array.isArray(requirements)) return true;
  return requirements.every(({ key, allowed_values: allowed = [] }: Requirement) => {
    if (!key) {
      console.warn('Requirement must provide target key.');
      return false;
    }
    if (!Array.isArray(allowed)) {
      console.warn('Requirement must provide allowed_values as a list of values.');
      return false;
    }
    return allowed.includes(resolve(key));
  });
}
