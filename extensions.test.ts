import { readdirSync, readFileSync } from 'node:fs';
import { extensions } from './extensions';

test('every extension folder is in the registry, and nothing else', () => {
  expect(Object.keys(extensions).sort()).toEqual(readdirSync('extensions').sort());
});

test('the extensions load in the order in which they are listed', () => {
  const imports = readFileSync('extensions.ts', 'utf8').matchAll(/'~\/extensions\/([^/]+)\/app'/g);
  expect([...imports].map(([, name]) => name)).toEqual(Object.keys(extensions));
});
