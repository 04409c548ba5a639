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

/** The members of every extension's records, by extension name, a point and their own name. */
export const extractMembers = (extensions: Registry, name: string): Record<string, any> =>
  Object.fromEntries(
    Object.entries(extractNamedExports(extensions, name)).flatMap(([extension, members]) =>
      Object.entries(members).map(([member, value]) => [`${extension}.${member}`, value]),
    ),
  );

export function assertNotEmpty(value: unknown, message: string) {
  const isEmpty = typeof value === 'object' && value ? Object.keys(value).length === 0 : !value;
  if (isEmpty) throw new Error(message);
}
