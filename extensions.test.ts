import { readdirSync } from 'node:fs';
import { extensions } from './extensions';

test('every extension folder is in the registry, and nothing else', () => {
  expect(Object.keys(extensions).sort()).toEqual(readdirSync('extensions').sort());
});
