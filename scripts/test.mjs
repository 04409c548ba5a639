// Checks the whole project: `npm test`. With names, only those steps: `npm test lint unit`.
import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { relative } from 'node:path';
import { isExample } from '../config/isExample.js';
import { whenEnded } from './ending.mjs';
import { installBrowser, installPackages } from './install.mjs';

const REPORTS = 'node_modules/.cache/reports';
const DEMO = 'http://localhost:8787';
const HAS_GROUPS = process.platform !== 'win32';
const expo = 'node_modules/expo/bin/cli';

const readReport = (name) => JSON.parse(readFileSync(`${REPORTS}/${name}.json`, 'utf8'));

const bundle = (folder, platforms) => [
  expo,
  'export',
  '--output-dir',
  `dist/${folder}`,
  ...platforms.flatMap((platform) => ['--platform', platform]),
];

/** Browser tests that only passed at their second try. */
const findFlaky = (suites) =>
  suites.flatMap(({ suites: inner = [], specs = [] }) => [
    ...findFlaky(inner),
    ...specs
      .filter(({ tests }) => tests.some(({ status }) => status === 'flaky'))
      .map(({ file, line, title }) => `${file}:${line} ${title}`),
  ]);

/** The steps of one lane follow each other; the lanes run side by side. */
const lanes = [
  [{ name: 'types', args: ['node_modules/typescript/bin/tsc', '--noEmit'] }],
  [
    {
      name: 'lint',
      args: ['node_modules/@biomejs/biome/bin/biome', 'ci', '--error-on-warnings', '--colors=off'],
    },
  ],
  [
    { name: 'demo bundle', args: bundle('demo', ['web']), env: { EXPO_PUBLIC_DEMO: DEMO } },
    {
      name: 'browser',
      args: ['node_modules/@playwright/test/cli.js', 'test'],
      env: { PLAYWRIGHT_JSON_OUTPUT_NAME: `${REPORTS}/browser.json` },
      count() {
        const { stats, suites } = readReport('browser');
        for (const test of findFlaky(suites)) console.log(`passed at its second try only: ${test}`);
        return { passed: stats.expected + stats.flaky, failed: stats.unexpected };
      },
    },
    { name: 'bundles', args: bundle('production', ['web', 'android', 'ios']) },
  ],
  [
    {
      name: 'unit',
      args: [
        'node_modules/jest/bin/jest.js',
        '--maxWorkers=50%',
        '--silent',
        '--json',
        `--outputFile=${REPORTS}/unit.json`,
      ],
      count() {
        const report = readReport('unit');
        return { passed: report.numPassedTests, failed: report.numFailedTests };
      },
      explain: () =>
        readReport('unit')
          .testResults.filter(({ status }) => status === 'failed')
          .map(({ name, message }) => `${relative('.', name)}\n${message}`)
          .join('\n'),
    },
    {
      name: 'phones',
      args: ['--import', 'tsx', 'phones/run.ts'],
      env: { PHONES_REPORT: `${REPORTS}/phones.json` },
      count() {
        const count = (part) => readReport('phones').reduce((sum, os) => sum + os[part], 0);
        return { passed: count('passed'), failed: count('failed') };
      },
    },
  ],
];

const running = new Set();
let isStopped = false;

/** Browser tests end their web server at this signal only, and at a second one don't wait for it. */
function stop() {
  if (isStopped) return;
  isStopped = true;
  for (const { pid } of running) process.kill(HAS_GROUPS ? -pid : pid, 'SIGINT');
}

/** What a failed step has to say: only its failures, if it can tell them. */
function explain(step, output) {
  try {
    return step.explain?.() || output;
  } catch {
    // No report: it has failed before its first test.
    return output;
  }
}

function runStep(step, env) {
  const started = Date.now();
  return new Promise((resolve) => {
    const child = spawn(process.execPath, step.args, {
      env: {
        ...process.env,
        EXPO_NO_TELEMETRY: '1',
        CI: 'true',
        NO_COLOR: '1',
        FORCE_COLOR: undefined, // TypeScript takes any value for a yes
        ...env,
        ...step.env,
      },
      stdio: ['ignore', 'pipe', 'pipe'],
      // All that a step starts ends with it.
      detached: HAS_GROUPS,
    });
    running.add(child);
    const output = [];
    child.stdout.on('data', (data) => output.push(data));
    child.stderr.on('data', (data) => output.push(data));
    child.on('close', (code) => {
      running.delete(child);
      if (isStopped) return resolve({ ...step, ok: false });
      const seconds = Math.round((Date.now() - started) / 1000);
      console.log(`${code === 0 ? 'ok    ' : 'FAILED'} ${step.name} (${seconds} s)`);
      if (code !== 0) console.log(explain(step, Buffer.concat(output).toString()));
      resolve({ ...step, ok: code === 0, seconds });
    });
  });
}

async function runSteps(chosen) {
  installPackages();
  if (!isExample)
    console.log("Without the tests that know the example's menu, see config/README.md");
  if (chosen.includes('browser')) chosen.push('demo bundle');
  const isChosen = (step) => chosen.length === 0 || chosen.includes(step.name);
  const chosenLanes = lanes.map((lane) => lane.filter(isChosen));
  const env = chosenLanes.flat().some((step) => step.name === 'browser')
    ? { BROWSER_PATH: installBrowser() }
    : {};
  rmSync(REPORTS, { recursive: true, force: true });
  mkdirSync(REPORTS, { recursive: true });
  const results = [];
  const runLane = async (lane) => {
    for (const step of lane) if (!isStopped) results.push(await runStep(step, env));
  };
  await Promise.all(chosenLanes.map(runLane));
  return results;
}

function summarize(results) {
  const total = { passed: 0, failed: 0 };
  for (const result of results) {
    let count = { passed: result.ok ? 1 : 0, failed: result.ok ? 0 : 1 };
    try {
      const tests = result.count?.();
      if (tests) count = { passed: tests.passed, failed: tests.failed || count.failed };
    } catch {
      // No report: the step itself has failed and counts as one.
    }
    total.passed += count.passed;
    total.failed += count.failed;
    console.log(`${result.name}: ${count.passed} passed, ${count.failed} failed`);
  }
  console.log(`${total.passed} passed, ${total.failed} failed`);
}

whenEnded(stop);
// Set, not called: an exit would cut off what a pipe hasn't taken yet.
process.exitCode = 1;
try {
  const results = await runSteps(process.argv.slice(2));
  if (!isStopped) {
    summarize(results);
    if (results.length > 0 && results.every(({ ok }) => ok)) process.exitCode = 0;
  }
} catch (error) {
  console.error(error.message);
}
