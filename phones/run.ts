// @ts-nocheck
// Builds the release scripts of both phones and runs the scenarios on them:
// `node --import tsx phones/run.ts`, with names only those: `node --import tsx phones/run.ts android login`.
import { spawn } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { startServer } from '../scripts/server.mjs';
import { BUILT_ADDRESS } from './address';
import { describeNativeProjects, LINK_HOST } from './build/nativeProjects';

const root = join(__dirname, '..');
const [systems, names] = [[], []];
for (const word of process.argv.slice(2))
  (/^(android|ios)$/.test(word) ? systems : names).push(word);
if (systems.length === 0) systems.push('android', 'ios');

function start(args, env = {}, cwd = root) {
  const child = spawn(process.execPath, args, {
    cwd,
    env: { ...process.env, ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  process.on('exit', () => child.kill());
  return child;
}

/** Gives the exit code and what the process has written. */
function finish(child) {
  const output = [];
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (data) => output.push(data));
  return new Promise((resolve) => {
    child.on('close', (code) => resolve({ code, text: Buffer.concat(output).toString() }));
  });
}

/** Without an id, iPhones have no login with Google. */
const GOOGLE = { EXPO_PUBLIC_GOOGLE_IOS_URL_SCHEME: 'com.googleusercontent.apps.phones' };

/** Runs Expo's tools, without the settings of this machine. */
async function runExpo(args, env, cwd) {
  const cli = join(root, 'node_modules/expo/bin/cli');
  const own = {
    EXPO_NO_DOTENV: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_OFFLINE: '1',
    CI: 'true',
    ...GOOGLE,
  };
  const { code, text } = await finish(start([cli, ...args], { ...own, ...env }, cwd));
  if (code !== 0) throw new Error(`expo ${args.join(' ')} failed.\n${text}`);
}

async function buildNativeProjects() {
  const env = { EXPO_PUBLIC_LINK_HOST: LINK_HOST };
  const projects = await describeNativeProjects((folder) =>
    runExpo(['prebuild', '--no-install'], env, folder),
  );
  mkdirSync(join(root, 'dist/phones'), { recursive: true });
  for (const [os, declared] of Object.entries(projects))
    writeFileSync(join(root, `dist/phones/${os}.json`), JSON.stringify(declared, null, 2));
}

async function buildScript(os) {
  const output = `dist/phones/${os}.js`;
  const options = {
    '--platform': os,
    '--dev': 'false',
    '--minify': 'false',
    '--entry-file': 'shell/index.ts',
    '--bundle-output': output,
    '--assets-dest': `dist/phones/${os}-assets`,
  };
  const env = {
    EXPO_PUBLIC_DEMO: BUILT_ADDRESS,
    EXPO_OVERRIDE_METRO_CONFIG: 'phones/build/metro.config.js',
  };
  await runExpo(['export:embed', ...Object.entries(options).flat()], env);
}

async function check(os) {
  const env = { PHONE_SERVER: await startServer(root), TZ: 'Europe/Vienna' };
  const { code, text } = await finish(
    start(['--import', 'tsx', 'phones/scenarios.ts', os, ...names], env),
  );
  console.log(text.trimEnd());
  const [, passed, failed] = /(\d+) passed, (\d+) failed\s*$/.exec(text) ?? [0, 0, 1];
  return { isGreen: code === 0, passed: Number(passed), failed: Number(failed) };
}

async function main() {
  try {
    const projects = buildNativeProjects();
    const results = await Promise.all(
      systems.map(async (os) => {
        await Promise.all([projects, buildScript(os)]);
        return check(os);
      }),
    );
    const { PHONES_REPORT: report } = process.env;
    if (report) writeFileSync(report, JSON.stringify(results));
    process.exit(results.every(({ isGreen }) => isGreen) ? 0 : 1);
  } catch (error) {
    console.error(error.message);
    process.exit(1);
  }
}

main();
