// Checks the whole project: `npm test`. With names, only those steps: `npm test lint unit`.
import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { installBrowser, installPackages } from './install.mjs';

const REPORTS = 'node_modules/.cache/reports';
const DEMO = 'http://localhost:8787';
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
      args: ['node_modules/@biomejs/biome/bin/biome', 'ci', '--error-on-warnings'],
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
  ],
  [
    {
      name: 'unit',
      args: [
        'node_modules/jest/bin/jest.js',
        '--maxWorkers=50%',
        '--json',
        `--outputFile=${REPORTS}/unit.json`,
      ],
      count() {
        const report = readReport('unit');
        return { passed: report.numPassedTests, failed: report.numFailedTests };
      },
    },
    {
      name: 'phones',
      args: ['phones/run.mjs'],
      env: { PHONES_REPORT: `${REPORTS}/phones.json` },
      count() {
        const count = (part) => readReport('phones').reduce((sum, os) => sum + os[part], 0);
        return { passed: count('passed'), failed: count('failed') };
      },
    },
    { name: 'bundles', args: bundle('production', ['web', 'android', 'ios']) },
  ],
];

function runStep(step, env) {
  const started = Date.now();
  return new Promise((resolve) => {
    const child = spawn(process.execPath, step.args, {
      env: {
        ...process.env,
        EXPO_NO_TELEMETRY: '1',
        CI: 'true',
        FORCE_COLOR: '0',
        ...env,
        ...step.env,
      },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    const output = [];
    child.stdout.on('data', (data) => output.push(data));
    child.stderr.on('data', (data) => output.push(data));
    child.on('close', (code) => {
      const seconds = Math.round((Date.now() - started) / 1000);
      console.log(`${code === 0 ? 'ok    ' : 'FAILED'} ${step.name} (${seconds} s)`);
      if (code !== 0) console.log(Buffer.concat(output).toString());
      resolve({ ...step, ok: code === 0, seconds });
    });
  });
}

const chosen = process.argv.slice(2);
const results = [];
try {
  installPackages();
  const isChosen = (step) => chosen.length === 0 || chosen.includes(step.name);
  const chosenLanes = lanes.map((lane) => lane.filter(isChosen));
  const env = chosenLanes.flat().some((step) => step.name === 'browser')
    ? { BROWSER_PATH: installBrowser() }
    : {};
  rmSync(REPORTS, { recursive: true, force: true });
  mkdirSync(REPORTS, { recursive: true });
  const runLane = async (lane) => {
    for (const step of lane) results.push(await runStep(step, env));
  };
  await Promise.all(chosenLanes.map(runLane));
} catch (error) {
  console.error(error.message);
  process.exit(1);
}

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
process.exit(results.length > 0 && results.every((result) => result.ok) ? 0 : 1);
