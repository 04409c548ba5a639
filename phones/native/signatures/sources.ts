// Reads the native sources and specifications of the installed packages.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

export const root = join(__dirname, '../../..');
export const packages = join(root, 'node_modules');
/** The app's own native modules. */
export const ownModules = join(root, 'modules');
export const readJSON = (file: string) => JSON.parse(readFileSync(file, 'utf8'));

/** Packages don't change while scenarios run, and each start asks for what they offer. */
export function readOnce<Key, Thing>(read: (key: Key) => Thing) {
  const known = new Map<Key, Thing>();
  return (key: Key) => {
    const thing = known.get(key) ?? read(key);
    known.set(key, thing);
    return thing;
  };
}

const SKIPPED = /^(node_modules|__tests__|test|androidTest|Tests|local-maven-repo|prebuilds)$/;

export function* listFiles(folder: string, pattern: RegExp): Generator<string> {
  if (!existsSync(folder)) return;
  for (const entry of readdirSync(folder, { withFileTypes: true })) {
    const path = join(folder, entry.name);
    if (SKIPPED.test(entry.name)) continue;
    if (entry.isDirectory()) yield* listFiles(path, pattern);
    else if (pattern.test(entry.name)) yield path;
  }
}

/** The app's packages, and those of which they consist. */
export const listPackages = (): string[] => [
  'react-native',
  'expo-modules-core',
  'expo-constants',
  'expo-asset',
  'expo-file-system',
  'expo-keep-awake',
  ...Object.keys(readJSON(join(root, 'package.json')).dependencies),
];

const CLOSING: Record<string, string> = { '{': '}', '(': ')', '[': ']', '<': '>' };

/** The text up to the bracket that closes the one at `start`. */
export function readBlock(text: string, start: number) {
  const closing = CLOSING[text[start]];
  let depth = 0;
  for (let at = start; at < text.length; at++) {
    if (text[at] === text[start]) depth++;
    else if (text[at] === closing && text[at - 1] !== '-' && --depth === 0)
      return text.slice(start + 1, at);
  }
  return '';
}

/** The parts between commas that lie in no bracket. */
export function splitList(text: string) {
  const parts = [''];
  let depth = 0;
  for (const [at, character] of [...text].entries()) {
    if ('([{<'.includes(character)) depth++;
    if (')]}'.includes(character) || (character === '>' && text[at - 1] !== '-')) depth--;
    if (character === ',' && depth === 0) parts.push('');
    else parts[parts.length - 1] += character;
  }
  return parts.map((part) => part.trim()).filter(Boolean);
}
