/*
 * Checks how the app starts: without console errors, with its first requests sent early, without
 * the token in the stored state, and with the target of a push or link. `startWith` places the
 * device's start state in `sessionStorage` before the page's scripts run, and `loginAs` comes
 * before `page.goto` where the start should be a member's. The `starts` table pairs each way of
 * starting with the element that proves its target is open. Tests with a guest call `logIn` later,
 * in the running app.
 */
import type { Page } from '@playwright/test';
import { client } from '~/config/client';
import { expect, test } from './fixtures';
import { logIn, loginAs } from './loginAs';

test('the app opens without an error in the console', async ({ page }) => {
  const errors: string[] = [];
  // Both listeners must stand before `goto`, as messages sent earlier would be missed. The first
  // catches logged errors, the second exceptions that nobody caught.
  page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  page.on('pageerror', (error) => errors.push(error.message));
  await page.goto('/');
  // Waits until something is rendered; otherwise the list could be compared while still empty
  // because nothing had run.
  await expect(page.locator('#root')).not.toBeEmpty();
  expect(errors).toEqual([]);
});

test("a member's start asks for everything at once, before the app has loaded", async ({
  page,
  backend,
}) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect(page.getByTestId('tabBarItem.Mehr')).toBeVisible();
  const requests = (await backend.control('requests')) as {
    path: string;
    headers: Record<string, string>;
  }[];
  // Every later request names the app.
  const early = requests.filter(({ headers }) => !headers['pelnova-app-id']);
  // Sorted, since the requests may arrive in any order; the expected list is alphabetical too. A
  // request sent twice would make the list longer and fail the test.
  expect(early.map(({ path }) => path).sort()).toEqual([
    `/api/v1/clients/${client.appId}/app-settings/`,
    `/api/v1/clients/${client.appId}/custom-fields/`,
    `/api/v1/clients/${client.appId}/extensions/`,
    `/api/v1/customer-relationships/client/${client.appId}/`,
    '/api/v1/users/profile/',
    '/api/v1/users/validate-session/',
  ]);
});

test('the stored state never holds the token', async ({ page }) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect(page.getByTestId('tabBarItem.Mehr')).toBeVisible();
  const readStored = () =>
    page.evaluate(() =>
      Object.entries(localStorage).filter(([key]) => key.startsWith('store:marivo.auth')),
    );
  // The state is written some time after the tab bar shows. Without this wait the check below
  // could pass on an empty list.
  await expect.poll(async () => (await readStored()).length).toBe(1);
  expect(JSON.stringify(await readStored())).not.toContain('demo-anna');
});

/** Two ways to start the app, each with a target of its own. */
const starts = {
  push: {
    // Kept as functions because the link needs the backend's address, which is known only inside a
    // test.
    device: () => ({
      initialPush: { data: { open_type: 'reward_details', reward_id: '1001' }, messageId: 'p' },
    }),
    target: (page: Page) => page.getByText('Buttrig, blättrig').first(),
  },
  link: {
    // The target travels as JSON in the `data` parameter, so it has to be percent-encoded.
    device: (backendUrl: string) => {
      const target = JSON.stringify({ open_type: 'poll_details', poll_id: '301' });
      return { initialLink: `${backendUrl}/l?data=${encodeURIComponent(target)}` };
    },
    target: (page: Page) => page.getByText('Unser Winterbrot').filter({ visible: true }),
  },
};

/**
 * Init scripts run again on each load, so the start state is put back after a restart as well.
 * Merging keeps whatever else `device` holds, while keys in `state` win.
 */
const startWith = (page: Page, state: object) =>
  page.addInitScript((started) => {
    const device = JSON.parse(sessionStorage.getItem('device') ?? '{}');
    sessionStorage.setItem('device', JSON.stringify({ ...device, ...started }));
  }, state);

for (const [way, { device, target }] of Object.entries(starts)) {
  test(`a ${way} that starts the app opens its target for a member`, async ({ page, backend }) => {
    await startWith(page, device(backend.url));
    await loginAs(page, 'anna');
    await page.goto('/');
    await expect(target(page)).toBeVisible();
    // Screens below may keep their own back button, hence the last visible one. One step back has
    // to reach the screen with the member's name.
    await page.getByTestId('button.header.back').filter({ visible: true }).last().click();
    await expect(page.getByText('Anna Berger')).toBeVisible();
  });

  test(`a ${way} that starts the app opens its target after a guest's login`, async ({
    page,
    backend,
  }) => {
    await startWith(page, device(backend.url));
    await page.goto('/');
    await page.getByText('Überspringen', { exact: true }).click();
    await logIn(page, 'anna');
    await expect(target(page)).toBeVisible();
  });
}

test('a member whose account lacks something tells it first, then sees what the push is about', async ({
  page,
}) => {
  await startWith(page, starts.push.device());
  await loginAs(page, 'bernd');
  await page.goto('/');
  // This account is stopped by a step of its own first; the push has to wait behind it and open
  // once it is passed.
  await page.getByTestId('button.next').click();
  await expect(starts.push.target(page)).toBeVisible();
  await page.evaluate(() => globalThis.device?.back());
  await expect(page.getByText('Bernd Hofer')).toBeVisible();
});

test("the push that a member has opened doesn't open again for the next one", async ({ page }) => {
  const press = (title: string) =>
    page.getByText(title, { exact: true }).filter({ visible: true }).click();
  await startWith(page, starts.push.device());
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect(starts.push.target(page)).toBeVisible();
  await page.getByTestId('button.header.back').filter({ visible: true }).last().click();
  await page.getByTestId('tabBarItem.Mehr').click();
  await press('Schaufenster');
  await press('App');
  // The wait is set up before the press, or a quick restart could fire `load` unnoticed.
  // `startWith` then hands the app the same push again, which is what makes the end of this test
  // meaningful.
  await Promise.all([page.waitForEvent('load'), press('Abmelden')]);
  await press('Überspringen');
  await logIn(page, 'petra');
  await expect(page.getByText(/^Petra /)).toBeVisible();
  // A trial click presses nothing but checks that the name could be pressed, so it fails if
  // another screen lies over it.
  await page.getByText(/^Petra /).click({ trial: true });
});
