/*
 * Runs installPackages in a child Node process inside a temporary project, with a fake npm first
 * on the PATH. Before each test the project is installed once, so a test starts from a settled
 * state. It then changes the patches, the note of them or the fake patch-package, and looks at
 * whether the next run installs again.
 */
import { execFileSync } from 'node:child_process';
import {
  existsSync,
  lstatSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  renameSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';
import { pathToFileURL } from 'node:url';

const SCRIPT = pathToFileURL(join(__dirname, 'install.mjs')).href;
/** Empties the packages' folder like an npm that runs no scripts, and fills it with one that can patch. */
const NPM = `#!/bin/sh
rm -rf node_modules/* node_modules/.[!.]*
mkdir -p node_modules/patch-package
cp patch-package.js node_modules/patch-package/index.js
cp package-lock.json node_modules/.package-lock.json`;

let folder: string;
const write = (path: string, text: string) => writeFileSync(join(folder, path), text);

/** Whether the packages were installed. */
function install(of = '.') {
  const code = `import { installPackages } from '${SCRIPT}'; installPackages('${of}')`;
  const PATH = `${folder}${delimiter}${process.env.PATH}`;
  const options = { cwd: folder, env: { ...process.env, PATH }, encoding: 'utf8' } as const;
  // Output means an install, since only then a line is printed. A child that fails makes this
  // throw, with its error text in the message.
  return execFileSync(process.execPath, ['--input-type=module', '-e', code], options) !== '';
}

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'install-'));
  mkdirSync(join(folder, 'patches'));
  mkdirSync(join(folder, 'older'));
  writeFileSync(join(folder, 'npm'), NPM, { mode: 0o755 });
  write('patch-package.js', '');
  // Without packages in the lists, only the patches decide once a first install has left npm's
  // list.
  for (const path of ['package-lock.json', 'older/package-lock.json'])
    write(path, '{ "packages": {} }');
  for (const name of ['first', 'second']) write(`patches/${name}.patch`, 'one line');
  expect(install()).toBe(true);
  expect(install()).toBe(false);
});

afterEach(() => rmSync(folder, { recursive: true }));

test.each([
  ['changed', () => write('patches/first.patch', 'another line')],
  ['removed', () => rmSync(join(folder, 'patches/second.patch'))],
])('a %s patch installs the packages anew, once, and not for an older version', (_, change) => {
  change();
  // Comes before the plain install, which would note the new patches and leave nothing to tell
  // apart.
  expect(install('older')).toBe(false);
  expect(install()).toBe(true);
  expect(install()).toBe(false);
});

test('packages installed by hand get the patches; if one does not fit, all are installed anew', () => {
  rmSync(join(folder, 'node_modules/.patches'));
  write('node_modules/patch-package/index.js', "require('fs').writeFileSync('patched', '')");
  expect(install()).toBe(false);
  expect(existsSync(join(folder, 'patched'))).toBe(true);
  // The run above has written the note again, and with it patch-package would not be asked.
  rmSync(join(folder, 'node_modules/.patches'));
  write('node_modules/patch-package/index.js', 'process.exit(1)');
  // The install replaces the failing patch-package by the empty one, which ends with 0.
  expect(install()).toBe(true);
});

test('what npm leaves without its patches gets them, or is refused at each start', () => {
  write('patch-package.js', "require('fs').writeFileSync('patched', '')");
  write('patches/first.patch', 'another line');
  expect(install()).toBe(true);
  expect(existsSync(join(folder, 'patched'))).toBe(true);
  write('patch-package.js', 'process.exit(1)');
  write('patches/first.patch', 'a line that fits nowhere');
  // The error comes before the note is written, so the second start tries again and fails too.
  for (const _start of ['first', 'second']) expect(() => install()).toThrow('patches/README.md');
});

test('packages that a link leads to stay as they are', () => {
  renameSync(join(folder, 'node_modules'), join(folder, 'older/node_modules'));
  symlinkSync('older/node_modules', join(folder, 'node_modules'));
  write('older/node_modules/kept', '');
  write('patches/first.patch', 'another line');
  // The fake npm empties node_modules through a link, so `kept` survives only if the link goes
  // first.
  expect(install()).toBe(true);
  expect(lstatSync(join(folder, 'node_modules')).isSymbolicLink()).toBe(false);
  expect(readdirSync(join(folder, 'older/node_modules'))).toContain('kept');
});
