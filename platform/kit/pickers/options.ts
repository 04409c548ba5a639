/** What an option holds under a name. */
export const readMember = (option: object, name: string) =>
  (option as Record<string, unknown>)[name];

/** Whether two values say the same, records and lists compared by what they hold. */
export function hasSameContent(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) return false;
  const keys = Object.keys(one);
  return (
    keys.length === Object.keys(other).length &&
    keys.every((key) => hasSameContent(readMember(one, key), readMember(other, key)))
  );
}

/** Options are told apart by one member; where they lack it, by all they hold. */
export function isSelected(option: object, selected: object | null | undefined, member: string) {
  if (!selected) return false;
  const value = readMember(option, member);
  return value === undefined
    ? hasSameContent(option, selected)
    : value === readMember(selected, member);
}
