// Builds the release scripts of both phones and runs the scenarios on them:
// `node --import tsx phones/run.ts`, with names only those: `node --import tsx phones/run.ts android login`.
import { type ChildProcessByStdio, spawn } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Readable } from 'node:stream';
import { startServer } from '../scripts/server.mjs';
import { BUILT_ADDRESS } from './address';
import { describeNativeProjects, LINK_HOST } from './build/nativeProjects';
import type { System } from './types';

const root = join(__dirname, '..');
const words = process.argv.slice(2);
const SYSTEMS: System[] = ['android', 'ios'];
/**
 * Words that name a system choose it and the remaining words filter titles. `android login` gives
 * systems ['android'] and names ['login'], while `login` alone runs on both systems.
 */
const chosen = SYSTEMS.filter((os) => words.includes(os));
const systems = chosen.length > 0 ? chosen : SYSTEMS;
const names = words.filter((word) => !SYSTEMS.some((os) => os === word));

type Environment = Record<string, string>;

const children: ChildProcessByStdio<null, Readable, Readable>[] = [];
// `main` leaves through `process.exit`, which doesn't wait for children. If one build fails while
// another is still at work, this listener ends that one too.
process.on('exit', () => {
  for (const child of children) child.kill();
});

function start(args: string[], env: Environment, cwd = root) {
  const child = spawn(process.execPath, args, {
    cwd,
    env: { ...process.env, ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  children.push(child);
  return child;
}

/** Gives the exit code and what the process has written. */
function finish(child: ChildProcessByStdio<null, Readable, Readable>) {
  const output: Buffer[] = [];
  // Both streams have to be read, or a child that writes much would stall on a full pipe. Their
  // pieces share one list, so errors stand about where they occurred in the output.
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (data) => output.push(data));
  return new Promise<{ code: number | null; text: string }>((resolve) => {
    // 'close' comes after both streams have ended, whereas 'exit' may come sooner and cut off the
    // last lines, among them the tally that `checkPart` reads.
    child.on('close', (code) => resolve({ code, text: Buffer.concat(output).toString() }));
  });
}

/** Without an id, iPhones have no login with Google. */
const GOOGLE = { EXPO_PUBLIC_GOOGLE_IOS_URL_SCHEME: 'com.googleusercontent.apps.phones' };

/** Runs Expo's tools, without the settings of this machine. */
async function runExpo(args: string[], env: Environment, cwd?: string) {
  const cli = join(root, 'node_modules/expo/bin/cli');
  const own = {
    EXPO_NO_DOTENV: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_OFFLINE: '1',
    CI: 'true',
    ...GOOGLE,
  };
  // Later settings win: `start` lays these over the environment of this process, and `env` of the
  // caller goes over `own`.
  const { code, text } = await finish(start([cli, ...args], { ...own, ...env }, cwd));
  if (code !== 0) throw new Error(`expo ${args.join(' ')} failed.\n${text}`);
}

async function buildNativeProjects() {
  const env = { EXPO_PUBLIC_LINK_HOST: LINK_HOST };
  const projects = await describeNativeProjects((folder: string) =>
    runExpo(['prebuild', '--no-install'], env, folder),
  );
  mkdirSync(join(root, 'dist/phones'), { recursive: true });
  // `createPhone` reads these lists as `declared` and reports a problem when a scenario needs an
  // entry that is missing there.
  for (const [os, declared] of Object.entries(projects))
    writeFileSync(join(root, `dist/phones/${os}.json`), JSON.stringify(declared, null, 2));
}

async function buildScript(os: System) {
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
  // `flat` turns the pairs into a plain argument list: '--platform', 'android', '--dev', 'false'
  // and so on.
  await runExpo(['export:embed', ...Object.entries(options).flat()], env);
}

async function checkPart(os: System, part: string) {
  // Each part gets its own server, so a scenario that resets or changes the server doesn't disturb
  // the part that runs beside it.
  const server: string = await startServer(root);
  const env = { PHONE_SERVER: server, PHONE_PART: part, TZ: 'Europe/Vienna' };
  // Each start leaves much behind, which the engine would only clear away when it runs out of memory.
  const options = ['--max-old-space-size=800', '--import', 'tsx'];
  const { code, text } = await finish(
    start([...options, 'phones/scenarios.ts', os, ...names], env),
  );
  console.log(text.trimEnd());
  // Reads the tally that `scenarios.ts` writes last: "android: 12 passed, 1 failed" gives 12 and
  // 1. A process that died before its tally counts as one failure, so it can't be taken for a run
  // without scenarios.
  const [, passed, failed] = /(\d+) passed, (\d+) failed\s*$/.exec(text) ?? [0, 0, 1];
  return { isGreen: code === 0, passed: Number(passed), failed: Number(failed) };
}

/** Scenarios mostly wait, so two processes share those of a system. */
const check = (os: System) =>
  Promise.all((names.length > 0 ? ['1/1'] : ['1/2', '2/2']).map((part) => checkPart(os, part)));

async function main() {
  try {
    // Started once and not awaited here, so the projects are built beside the scripts. Both
    // systems wait for this same promise before their phones start.
    const projects = buildNativeProjects();
    const results = await Promise.all(
      systems.map(async (os) => {
        await Promise.all([projects, buildScript(os)]);
        return check(os);
      }),
    ).then((parts) => parts.flat());
    // A part without a matching scenario exits with 0, so a misspelt name would look like success.
    // The sum is checked over all parts because a title may exist for one system alone.
    if (results.every(({ passed, failed }) => passed + failed === 0))
      throw new Error(`No scenario has "${names.join('" or "')}" in its title.`);
    const { PHONES_REPORT: report } = process.env;
    // Written before the exit code is decided, so a run with failed scenarios leaves its report as
    // well.
    if (report) writeFileSync(report, JSON.stringify(results));
    process.exit(results.every(({ isGreen }) => isGreen) ? 0 : 1);
  } catch (error) {
    console.error(error instanceof Error ? error.message : error);
    process.exit(1);
  }
}

main();
