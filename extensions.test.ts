/*
 * Compares the registry with the folders on disk and with the order of its own imports.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { extensions } from './extensions';

test('every extension folder is in the registry, and nothing else', () => {
  const entries = readdirSync('extensions', { withFileTypes: true });
  const folders = entries.filter((entry) => entry.isDirectory()).map(({ name }) => name);
  expect(Object.keys(extensions).sort()).toEqual(folders.sort());
});

test('the extensions load in the order in which they are listed', () => {
  // Reads the source as text, as the import order can't be seen at runtime;
  // `'~/extensions/marivo.auth/app'` yields `marivo.auth`.
  const imports = readFileSync('extensions.ts', 'utf8').matchAll(/'~\/extensions\/([^/]+)\/app'/g);
  expect([...imports].map(([, name]) => name)).toEqual(Object.keys(extensions));
});
