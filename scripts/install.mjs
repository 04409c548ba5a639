import { spawnSync } from 'node:child_process';
import {
  existsSync,
  lstatSync,
  readdirSync,
  readFileSync,
  statSync,
  unlinkSync,
  writeFileSync,
} from 'node:fs';
import { delimiter, join } from 'node:path';

const LOCK = 'package-lock.json';
const INSTALLED = 'node_modules/.package-lock.json';
/** The patches that the installed packages hold. */
const PATCHED = 'node_modules/.patches';

function run(command, args, options = {}) {
  const { status } = spawnSync(command, args, { stdio: 'inherit', ...options });
  if (status !== 0) throw new Error(`${command} ${args.join(' ')} failed`);
}

const readPackages = (file) => JSON.parse(readFileSync(file, 'utf8')).packages;

/** npm keeps its own list of what it has installed. */
function areInstalled(folder) {
  if (!existsSync(INSTALLED)) return false;
  const installed = readPackages(INSTALLED);
  return Object.entries(readPackages(join(folder, LOCK))).every(
    ([path, { version, optional }]) =>
      path === '' || optional || installed[path]?.version === version,
  );
}

const readPatches = () =>
  readdirSync('patches')
    .filter((name) => name.endsWith('.patch'))
    .map((name) => `${name}\n${readFileSync(join('patches', name), 'utf8')}`)
    .join('\n');

/** A changed patch doesn't fit a package that holds the old one, and a removed one would stay. */
function arePatched() {
  const isNoted = existsSync(PATCHED);
  if (isNoted && readFileSync(PATCHED, 'utf8') !== readPatches()) return false;
  if (isNoted && statSync(PATCHED).mtimeMs >= statSync(INSTALLED).mtimeMs) return true;
  // Installed by hand since: `npm install <package>` patches nothing.
  const args = ['node_modules/patch-package/index.js', '--error-on-fail'];
  return spawnSync(process.execPath, args).status === 0;
}

/** npm would empty the folder that a link leads to. */
function removeLink(path) {
  if (lstatSync(path, { throwIfNoEntry: false })?.isSymbolicLink()) unlinkSync(path);
}

/**
 * Installs the packages unless they are there, in the versions of the lock file and with the
 * patches of today. An older version of the app in a folder inside this one uses them as they are
 * if it can.
 */
export function installPackages(folder = '.') {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    throw new Error(`Node.js 20.19 or newer is needed, this is ${process.versions.node}.`);
  }
  const isToday = folder === '.';
  if (!areInstalled(folder) || (isToday && !arePatched())) {
    console.log('Installing packages ...');
    removeLink(join(folder, 'node_modules'));
    run('npm', ['ci', '--no-audit', '--no-fund'], {
      cwd: folder,
      shell: process.platform === 'win32',
    });
    // npm patches nothing where it is set to run no scripts.
    if (isToday && !arePatched()) {
      throw new Error("A patch doesn't fit its package. What helps stands in patches/README.md.");
    }
  }
  if (isToday) writeFileSync(PATCHED, readPatches());
}

const BROWSERS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const APPLICATIONS = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:/Program Files/Google/Chrome/Application/chrome.exe',
];

function findBrowser() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const onPath = BROWSERS.flatMap((name) => folders.map((folder) => join(folder, name)));
  return [...onPath, ...APPLICATIONS].find((file) => existsSync(file));
}

/** The browser that the browser tests drive: the BROWSER_PATH setting, the machine's, or Debian's. */
export function installBrowser() {
  const chosen = process.env.BROWSER_PATH;
  if (chosen) {
    if (!existsSync(chosen)) throw new Error(`BROWSER_PATH names no file: ${chosen}`);
    return chosen;
  }
  const found = findBrowser();
  if (found) return found;
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) {
    throw new Error('No Chromium or Chrome found. Install one, or name it in BROWSER_PATH.');
  }
  console.log('Installing Chromium ...');
  const options = { env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } };
  run('apt-get', ['update', '-qq'], options);
  const packages = ['chromium', 'fonts-liberation', 'fonts-noto-color-emoji'];
  run('apt-get', ['install', '-y', '-qq', '--no-install-recommends', ...packages], options);
  const installed = findBrowser();
  if (!installed) throw new Error('Chromium was installed, but is not on the PATH.');
  return installed;
}
