// Measures the speed of our code in a browser, in scripts bundled like a released app.
// `npm run bench`: against the usual alternatives, by bench/*.bench.ts(x).
// `npm run bench against main~5`: against the app at a git revision, by bench/versions/*.bench.ts.
// Names choose single files: `npm run bench store`, `npm run bench against main~5 start tabs`.
// BENCH_SECONDS=300 gives each comparison more time to become sure.
import { createReadStream, existsSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { createServer } from 'node:http';
import { chromium } from '@playwright/test';
import { bundle } from './bundle.mjs';
import { installBrowser, installPackages } from './install.mjs';
import { startServer } from './server.mjs';
import { describeScript, startVersions } from './versions.mjs';

const OUTPUT = 'node_modules/.cache/bench';
/** Always the same, since it is written into the scripts. */
const PORT = 8798;
const PAGE = `<!doctype html><style>html, body, #root { height: 100%; margin: 0 } #root { display: flex }</style>
<div id="root"></div>`;

const names = process.argv.slice(2);
const [mode, revision = 'HEAD'] = names[0] === 'against' ? names.splice(0, 2) : [];
const folder = mode ? '/versions' : '';
const benchmarks = readdirSync(`bench${folder}`).filter((file) => /\.bench\.tsx?$/.test(file));
const getName = (file) => file.split('.')[0];
const unknown = names.filter((name) => !benchmarks.map(getName).includes(name));
if (unknown.length > 0) {
  console.error(
    `No benchmark ${unknown.join(', ')}. There are: ${benchmarks.map(getName).join(', ')}.`,
  );
  process.exit(1);
}

installPackages();
rmSync(OUTPUT, { recursive: true, force: true });
const versions = mode ? await startVersions(revision) : [];
const servers = mode ? versions.map(({ server }) => server) : [await startServer('.', PORT)];
const folders = [OUTPUT, ...versions.map(({ files }) => files)];
const findFile = (path) => folders.map((folder) => folder + path).find((file) => existsSync(file));

/** Held in memory: reading a file in pieces would count as time of the app. */
const scripts = new Map();

function getScript(path) {
  if (!scripts.has(path)) {
    const entry = `bench${path.slice(0, -'.js'.length)}`;
    const env = { EXPO_PUBLIC_BACKEND_URL: `http://localhost:${PORT}` };
    if (!findFile(path)) bundle('.', entry, OUTPUT, path.slice(1), env);
    scripts.set(path, readFileSync(findFile(path)));
  }
  return scripts.get(path);
}

/**
 * Pages, and what they ask for. /before and /now show the versions of the app, any other page a
 * script: /start/app the bundle of bench/start/app.ts.
 */
function answer({ url }, response) {
  const path = decodeURIComponent(url);
  response.setHeader('Content-Type', 'text/html');
  const version = versions.find(({ name }) => path === `/${name}`);
  if (version) return response.end(readFileSync(`${version.files}/index.html`));
  if (path === '/') return response.end(PAGE);
  if (!/\.\w+$/.test(path)) return response.end(`${PAGE}<script src="${path}.js"></script>`);
  if (path.endsWith('.js')) {
    response.setHeader('Content-Type', 'text/javascript');
    // A new text each time, or the browser would remember how it compiled the last one.
    response.write(`// ${performance.now()}\n`);
    return response.end(getScript(path));
  }
  const file = findFile(path);
  response.removeHeader('Content-Type');
  return file ? createReadStream(file).pipe(response) : response.writeHead(404).end();
}

/** The page can't tell its own work from waiting for the processor; the browser can. */
async function offerWorkTime(page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable');
  await page.exposeFunction('getWorkTime', async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'ThreadTime').value * 1000;
  });
}

const browser = await chromium.launch({
  executablePath: installBrowser(),
  args: ['--js-flags=--expose-gc', ...(process.getuid?.() === 0 ? ['--no-sandbox'] : [])],
});
const pages = createServer(answer).listen(0);
const results = [];
for (const file of benchmarks) {
  if (names.length > 0 && !names.includes(getName(file))) continue;
  console.log(`${file} ...`);
  // What an earlier file has set.
  for (const server of servers) await fetch(`${server}/__test/reset`, { method: 'POST' });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  page.on('pageerror', (error) => console.error(`${file}: ${error}`));
  // A page with an address: one without has no storage.
  await page.goto(`http://localhost:${pages.address().port}/`);
  await offerWorkTime(page);
  await page.evaluate((list) => Object.assign(globalThis, { versions: list }), versions);
  await page.addScriptTag({ url: `${folder}/${file}.js` });
  const seconds = Number(process.env.BENCH_SECONDS || 60);
  results.push(...(await page.evaluate((most) => globalThis.runComparisons(most), seconds)));
  await page.close();
}
await browser.close();

const round = (number) => Number(number.toPrecision(3));
const describe = ({ ratio, pairs }) => ({
  ratio: round(ratio.middle),
  between: `${round(ratio.from)} and ${round(ratio.to)}`,
  pairs,
});

/** Only what is slower beyond doubt has lost; a busy machine leaves more in doubt. */
function judge({ ratio, atMost }) {
  if (ratio.from > atMost) return 'TOO SLOW';
  return ratio.to <= atMost ? 'ok' : 'unsure';
}

/** Thousands of quick turns also bring out what nobody would notice. */
const LEAST_CHANGE = 0.02;

function judgeChange({ ratio }) {
  const isNoticeable = Math.abs(ratio.middle - 1) >= LEAST_CHANGE;
  if (isNoticeable && ratio.from > 1) return 'SLOWER';
  return isNoticeable && ratio.to < 1 ? 'faster' : 'no difference seen';
}

if (mode) {
  console.table(
    results.map((result) => ({
      measured: result.title,
      'before (ms)': round(result.theirs),
      'now (ms)': round(result.ours),
      ...describe(result),
      result: judgeChange(result),
    })),
  );
  console.table(versions.map(describeScript));
} else {
  console.table(
    results.map((result) => ({
      ours: result.title,
      against: result.against,
      'ours (ms)': round(result.ours),
      'theirs (ms)': round(result.theirs),
      ...describe(result),
      'at most': result.atMost,
      result: judge(result),
    })),
  );
}
process.exit(results.some((result) => /SLOW/.test((mode ? judgeChange : judge)(result))) ? 1 : 0);
