import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import { isExample } from './config/isExample';

/**
 * Chromium's pages for the address bar cost each test half as much as the start of the app. Of such
 * lists the last one counts: this one also holds what Playwright switches off for its pages.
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

/** One for each core, as far as the memory of most machines goes. */
const MOST_BROWSERS = 8;

const APP_PORT = Number(process.env.E2E_PORT ?? 8785);

export default defineConfig({
  testDir: 'e2e',
  testMatch: isExample ? undefined : 'everyEntry.test.ts',
  outputDir: 'node_modules/.cache/browser-tests',
  fullyParallel: true,
  workers: Number(process.env.E2E_WORKERS) || Math.min(availableParallelism(), MOST_BROWSERS),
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
