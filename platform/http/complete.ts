type Having<T, Key extends keyof T> = T & { [Name in Key]-?: Exclude<T[Name], undefined> };

/** The records of an answer that have all of these fields; without them they are of no use. */
export function complete<T extends object, Key extends keyof T>(
  records: readonly T[] | undefined,
  ...keys: Key[]
): Having<T, Key>[] {
  if (!Array.isArray(records)) return [];
  return records.filter((record) => keys.every((key) => record?.[key] !== undefined));
}
