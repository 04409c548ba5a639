import { test as base, expect, type Page } from '@playwright/test';
import { type RunningServer, startServer } from '~/backend/server';
import { installClock, skipPressShields } from './pauses';

interface Backend {
  url: string;
  /** A call of the server's test controls, such as `control('settings', { profile: 'maintenance' })`. */
  control(path: string, body?: unknown): Promise<unknown>;
}

interface WorkerFixtures {
  server: RunningServer;
}

interface Fixtures {
  backend: Backend;
}

/** Nobody asks the same thing more often while the app runs, unless it is a loop. */
const MOST_REPEATS = 10;

/** Gathers what the app has asked too often since a start, with the address. */
function watchRepeats(page: Page): Set<string> {
  const counts = new Map<string, number>();
  const repeated = new Set<string>();
  page.on('request', (request) => {
    if (request.isNavigationRequest() && request.frame() === page.mainFrame()) counts.clear();
    if (!['fetch', 'xhr'].includes(request.resourceType())) return;
    const name = [request.method(), request.url(), request.postData()].filter(Boolean).join(' ');
    const count = (counts.get(name) ?? 0) + 1;
    counts.set(name, count);
    if (count > MOST_REPEATS) repeated.add(name);
  });
  return repeated;
}

/** Every worker has a stand-in server of its own; every test starts with the demo data. */
export const test = base.extend<Fixtures, WorkerFixtures>({
  server: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names from the pattern.
    async ({}, use) => {
      const server = await startServer(0);
      await use(server);
      await server.close();
    },
    { scope: 'worker' },
  ],
  backend: async ({ server }, use) => {
    const control = async (path: string, body?: unknown) => {
      const response = await fetch(`${server.url}/__test/${path}`, {
        method: path === 'requests' ? 'GET' : 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: path === 'requests' ? undefined : JSON.stringify(body ?? {}),
      });
      return response.json();
    };
    await control('reset');
    await use({ url: server.url, control });
  },
  page: async ({ page, backend }, use) => {
    await page.addInitScript((url) => {
      // Pages in sandboxed frames have no storage.
      if (window !== window.top) return;
      window.sessionStorage.setItem('backend', url);
      // Else the question about pushes would lie over the first screen of every test.
      const device = JSON.parse(window.sessionStorage.getItem('device') ?? '{}');
      const permissions = { notifications: 'granted', ...device.permissions };
      window.sessionStorage.setItem('device', JSON.stringify({ ...device, permissions }));
    }, backend.url);
    await installClock(page);
    await skipPressShields(page);
    const missing = new Set<string>();
    page.on('console', (message) => {
      if (message.text().startsWith('Missing text')) missing.add(message.text());
    });
    const repeated = watchRepeats(page);
    await use(page);
    expect([...missing]).toEqual([]);
    expect([...repeated], 'requests without end').toEqual([]);
  },
});

export { expect };
