import { lazyRecord } from './lazyRecord';
import type { Registry } from './types';

/** One export of every extension that has it, by extension name. */
export const extractNamedExports = (extensions: Registry, name: string): Record<string, any> =>
  Object.fromEntries(
    Object.entries(extensions)
      .filter(([, root]) => root[name] !== undefined)
      .map(([extension, root]) => [extension, root[name]]),
  );

/** The lists that the extensions export under one name, joined into one. */
export const extractFlattenedNamedExports = (extensions: Registry, name: string): any[] =>
  Object.values(extractNamedExports(extensions, name)).flat();

/**
 * The members of every extension's records, by extension name, a point and their own name. None is
 * read before it is needed, so that the modules behind them can load later.
 */
export function extractMembers(extensions: Registry, name: string): Record<string, any> {
  const records = extractNamedExports(extensions, name);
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
