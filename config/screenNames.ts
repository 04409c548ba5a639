import { existsSync, readdirSync, readFileSync } from 'node:fs';

/** The full names of an extension's screens, read from the list of its exports. */
function readNames(extension: string) {
  const root = `extensions/${extension}/app/screens`;
  const file = [`${root}.ts`, `${root}/index.ts`].find(existsSync);
  const lists = file ? readFileSync(file, 'utf8').matchAll(/export \{([^}]+)\}/g) : [];
  return [...lists]
    .flatMap(([, list]) => list.split(','))
    .map((entry) => entry.trim().split(' as ').at(-1))
    .filter(Boolean)
    .map((name) => `${extension}.${name}`);
}

/** Every screen that a link can name. */
export const screenNames = readdirSync('extensions').flatMap(readNames);
