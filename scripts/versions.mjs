// The app as it was at a git revision and as it is now, each built like a released one, with the
// stand-in server of its time.
import { execFileSync, execSync } from 'node:child_process';
import { cpSync, mkdirSync, readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { bundle, runExpo } from './bundle.mjs';
import { installPackages } from './install.mjs';
import { startServer } from './server.mjs';

const RECORDS = 'bench/versions/records.ts';
/** In a demo build each page can choose its server. */
const DEMO = { EXPO_PUBLIC_DEMO: 'http://localhost:8787' };

/** Gives the folder with the code of a revision. */
function checkOut(revision) {
  const question = ['rev-parse', '--verify', '--end-of-options', `${revision}^{commit}`];
  const commit = execFileSync('git', question, { encoding: 'utf8' }).trim();
  const folder = `dist/versions/${commit}`;
  mkdirSync(folder, { recursive: true });
  execSync(`git archive ${commit} | tar -x -f - -C ${folder}`);
  // Today's packages lie in a folder above, where they are found unless others are needed.
  installPackages(folder);
  return folder;
}

async function startVersion(name, folder) {
  console.log(`Building the app in ${folder} ...`);
  const files = `${folder}/dist/app`;
  runExpo(folder, ['export', '--platform', 'web', '--output-dir', 'dist/app'], DEMO);
  if (folder !== '.') cpSync(RECORDS, `${folder}/${RECORDS}`);
  bundle(folder, RECORDS, files, `${name}/records.js`, DEMO);
  return { name, files, server: await startServer(folder) };
}

export const startVersions = async (revision) => [
  await startVersion('before', checkOut(revision)),
  await startVersion('now', '.'),
];

/** The script that a start loads. */
export function describeScript({ name, files }) {
  const [, path] = /<script src="([^"]+)"/.exec(readFileSync(`${files}/index.html`, 'utf8'));
  const script = readFileSync(files + path);
  const toKilobytes = (bytes) => Math.round(bytes / 1000);
  return {
    script: name,
    kilobytes: toKilobytes(script.length),
    'with gzip': toKilobytes(gzipSync(script).length),
  };
}
