import { defineConfig } from '@playwright/test';
import { isExample } from './config/isExample';

/**
 * Chromium's own page of suggestions for the address bar costs each test as much as half a start of
 * the app. Only the last such list counts, so that this one repeats those of Playwright which
 * concern pages.
 */
const DISABLED_FEATURES = [
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'HttpsFirstBalancedModeAutoEnable',
  'HttpsUpgrades',
  'PaintHolding',
  'ThirdPartyStoragePartitioning',
];

const APP_PORT = Number(process.env.E2E_PORT ?? 8785);

export default defineConfig({
  testDir: 'e2e',
  testMatch: isExample ? undefined : 'everyEntry.test.ts',
  outputDir: 'node_modules/.cache/browser-tests',
  fullyParallel: true,
  workers: process.env.E2E_WORKERS ? Number(process.env.E2E_WORKERS) : 5,
  // Once more for what a busy machine made too slow; a fault fails twice.
  retries: 1,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: process.env.PLAYWRIGHT_JSON_OUTPUT_NAME ? [['list'], ['json']] : 'list',
  use: {
    baseURL: `http://localhost:${APP_PORT}`,
    viewport: { width: 390, height: 844 },
    locale: 'de-AT',
    timezoneId: 'Europe/Vienna',
    permissions: ['clipboard-read', 'clipboard-write'],
    launchOptions: {
      executablePath: process.env.BROWSER_PATH || '/usr/bin/chromium',
      args: [
        `--disable-features=${DISABLED_FEATURES}`,
        ...(process.getuid?.() === 0 ? ['--no-sandbox'] : []),
      ],
    },
  },
  webServer: {
    command: `${process.execPath} scripts/serve.mjs dist/demo ${APP_PORT}`,
    port: APP_PORT,
    reuseExistingServer: false,
  },
});
