export type Option = Readonly<Record<string, any>>;

/** Whether two values say the same, records and lists compared by what they hold. */
export function hasSameContent(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) return false;
  const keys = Object.keys(one);
  return (
    keys.length === Object.keys(other).length &&
    keys.every((key) => hasSameContent((one as Option)[key], (other as Option)[key]))
  );
}

/** Options are told apart by one member; where they lack it, by all they hold. */
export function isSelected(option: Option, selected: Option | null | undefined, member: string) {
  if (!selected) return false;
  return option[member] === undefined
    ? hasSameContent(option, selected)
    : option[member] === selected[member];
}
