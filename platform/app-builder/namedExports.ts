import { lazyRecord } from './lazyRecord';
import type { ExtensionRoot, Registry } from './types';

/** One export of every extension that has it, by extension name. */
export function extractNamedExports<Name extends keyof ExtensionRoot>(
  extensions: Registry,
  name: Name,
) {
  const found: Record<string, NonNullable<ExtensionRoot[Name]>> = {};
  for (const [extension, { [name]: value }] of Object.entries(extensions)) {
    if (value) found[extension] = value;
  }
  return found;
}

/** The lists that the extensions export under one name, joined into one. */
export const extractFlattenedNamedExports = <Name extends 'middleware' | 'enhancers'>(
  extensions: Registry,
  name: Name,
) => Object.values(extractNamedExports(extensions, name)).flat();

/**
 * The members of the extensions' records in one record, by extension name, a point and their own
 * name. None is read before it is needed, so that the modules behind them can load later.
 */
export function joinMembers<Member>(
  records: Record<string, Record<string, Member>>,
): Record<string, Member> {
  const places = new Map(
    Object.entries(records).flatMap(([extension, members]) =>
      Object.keys(members).map(
        (member) => [`${extension}.${member}` as string, [members, member]] as const,
      ),
    ),
  );
  return lazyRecord([...places.keys()], (canonicalName) => {
    const [members, member] = places.get(canonicalName)!;
    return members[member];
  });
}

export function assertNotEmpty(value: unknown, message: string) {
  const isEmpty = typeof value === 'object' && value ? Object.keys(value).length === 0 : !value;
  if (isEmpty) throw new Error(message);
}
