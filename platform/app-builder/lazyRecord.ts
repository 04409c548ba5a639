/** A record whose members are made when somebody first reads them, once each. */
export function lazyRecord<Member>(
  names: string[],
  make: (name: string) => Member,
): Record<string, Member> {
  const made = new Map<string, Member>();
  const read = (name: string) => {
    if (!made.has(name)) made.set(name, make(name));
    return made.get(name);
  };
  const entries = names.map((name) => [name, { enumerable: true, get: () => read(name) }]);
  return Object.defineProperties({}, Object.fromEntries(entries));
}
