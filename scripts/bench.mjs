// Compares our code with the usual alternatives: `npm run bench`, or with names, `npm run bench store`.
// Each bench/*.bench.ts(x) is bundled like a released app and runs in a browser.
import { spawn, spawnSync } from 'node:child_process';
import { createReadStream, existsSync, mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { chromium } from '@playwright/test';
import { installBrowser, installPackages } from './install.mjs';

const OUTPUT = 'node_modules/.cache/bench';
const BACKEND_PORT = 8798;
const PAGE = `<!doctype html><style>html, body, #root { height: 100%; margin: 0 } #root { display: flex }</style>
<div id="root"></div>`;

function bundle(file) {
  const output = `${OUTPUT}/${file.replaceAll('/', '-')}.js`;
  const options = ['--platform', 'web', '--dev', 'false', '--assets-dest', OUTPUT];
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    [
      'node_modules/expo/bin/cli',
      'export:embed',
      ...['--entry-file', `bench/${file}`, '--bundle-output', output, ...options],
    ],
    {
      env: {
        ...process.env,
        EXPO_PUBLIC_BACKEND_URL: `http://localhost:${BACKEND_PORT}`,
        EXPO_NO_TELEMETRY: '1',
        CI: 'true',
      },
      encoding: 'utf8',
    },
  );
  if (status !== 0) throw new Error(`${file} can't be built:\n${stdout}${stderr}`);
  return output;
}

const bundles = new Map();
/** Held in memory: reading a file in pieces would count as time of the app. */
const scripts = new Map();

/**
 * The page, and what its scripts ask for. A benchmark may open pages of its own: /start/app shows
 * the bundle of bench/start/app.ts.
 */
function answer({ url }, response) {
  const [name, extension] = decodeURIComponent(url.slice(1)).split(/\.(?=\w+$)/);
  if (!extension) {
    const script = name ? `<script src="/${name}.js"></script>` : '';
    return response.setHeader('Content-Type', 'text/html').end(PAGE + script);
  }
  if (extension === 'js' && !bundles.has(name)) bundles.set(name, bundle(name));
  const file = bundles.get(name) ?? `${OUTPUT}/${name}.${extension}`;
  if (!existsSync(file)) return response.writeHead(404).end();
  if (extension !== 'js') return createReadStream(file).pipe(response);
  if (!scripts.has(name)) scripts.set(name, readFileSync(file));
  response.setHeader('Content-Type', 'text/javascript');
  // A new text each time, or the browser would remember how it compiled the last one.
  response.write(`// ${performance.now()}\n`);
  return response.end(scripts.get(name));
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

installPackages();
const names = process.argv.slice(2);
const files = readdirSync('bench')
  .filter((file) => /\.bench\.tsx?$/.test(file))
  .filter((file) => names.length === 0 || names.includes(file.split('.')[0]));
mkdirSync(OUTPUT, { recursive: true });

const browser = await chromium.launch({
  executablePath: installBrowser(),
  args: ['--js-flags=--expose-gc', ...(process.getuid?.() === 0 ? ['--no-sandbox'] : [])],
});
const server = spawn(process.execPath, ['--import', 'tsx', 'backend/main.ts'], {
  env: { ...process.env, BACKEND_PORT: String(BACKEND_PORT) },
  stdio: 'inherit',
});
const pages = createServer(answer).listen(0);
const results = [];
try {
  for (const file of files) {
    console.log(`${file} ...`);
    const path = bundle(file);
    // What an earlier file has set.
    await fetch(`http://localhost:${BACKEND_PORT}/__test/reset`, { method: 'POST' });
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    page.on('pageerror', (error) => console.error(`${file}: ${error}`));
    // A page with an address: one without has no storage.
    await page.goto(`http://localhost:${pages.address().port}/`);
    await offerWorkTime(page);
    await page.addScriptTag({ path });
    results.push(...(await page.evaluate(() => globalThis.runComparisons())));
    await page.close();
  }
} finally {
  server.kill();
  pages.close();
  await browser.close();
}

/** Only what is slower beyond doubt has lost; a busy machine leaves more in doubt. */
function judge({ ratio, atMost }) {
  if (ratio.from > atMost) return 'TOO SLOW';
  return ratio.to <= atMost ? 'ok' : 'unsure';
}

const round = (number) => Number(number.toPrecision(3));
console.table(
  results.map(({ title, against, ours, theirs, atMost, ratio, pairs }) => ({
    ours: title,
    against,
    'ours (ms)': round(ours),
    'theirs (ms)': round(theirs),
    ratio: round(ratio.middle),
    between: `${round(ratio.from)} and ${round(ratio.to)}`,
    'at most': atMost,
    pairs,
    result: judge({ ratio, atMost }),
  })),
);
if (results.some((result) => judge(result) === 'TOO SLOW')) process.exitCode = 1;
