/*
 * Opens each screen of screenNames by a link that carries no data for it, and looks for a spinner
 * that stays, program text on the page and writing requests. All screens run in one session. A
 * second test damages the stored contents and follows the buttons of the error page back to a
 * working app.
 */
import type { Page } from '@playwright/test';
import { screenNames } from '~/config/screenNames';
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';

const PROGRAM_TEXT = /undefined|\[object|NaN|Error:|is not a|Cannot |JSON/;

/** Spinners in front; other progress bars have a value. */
const countSpinners = (page: Page) =>
  page
    .locator('[role=progressbar]:not([aria-valuenow]):not([inert] *):not([aria-hidden=true] *)')
    .filter({ visible: true })
    .count();

/** What the app sends of its own accord; all else would be done in the member's name. */
const OWN_REQUESTS = /fcm-registration-token|mark-all-read/;

test('every screen that a link opens without its data says so, or shows what it can, and does nothing', async ({
  page,
  backend,
}) => {
  test.setTimeout(120_000);
  const sent: string[] = [];
  // The listener is set before the login and the list is not emptied between screens, so a late
  // request is reported under the name of a following one.
  page.on('request', (request) => {
    const isRead = ['GET', 'HEAD', 'OPTIONS'].includes(request.method());
    if (!isRead && !OWN_REQUESTS.test(request.url())) sent.push(request.url());
  });
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect(page.getByTestId('tabBarItem.Mehr')).toBeVisible();
  for (const screen of screenNames) {
    const data = encodeURIComponent(JSON.stringify({ open_type: 'app_screen', screen }));
    await page.evaluate(async (url) => {
      window.skipTime(1000);
      globalThis.device?.link(url);
      // The count of spinners is zero before the screen has drawn, too, so the link gets 80 ms to
      // take effect.
      await new Promise((resolve) => setTimeout(resolve, 80));
    }, `${backend.url}/l?data=${data}`);
    await expect.poll(() => countSpinners(page), { message: `${screen} spins` }).toBe(0);
    expect(await page.locator('body').innerText(), screen).not.toMatch(PROGRAM_TEXT);
    expect(sent, screen).toEqual([]);
    // A pile of screens would slow down each further one.
    await page.evaluate(() => globalThis.device?.back());
  }
  await expect(page.getByRole('alert')).toBeHidden();
});

test('an app that fails at its stored contents starts again without them, still logged in', async ({
  page,
}) => {
  await loginAs(page, 'anna');
  // An init script runs at every load, and session storage outlives a reload. Without the mark the
  // store would be damaged again after each button.
  await page.addInitScript(() => {
    if (sessionStorage.getItem('is-damaged')) return;
    sessionStorage.setItem('is-damaged', 'yes');
    const slice = { navigationItems: null };
    localStorage.setItem('store:marivo.pelnova', JSON.stringify({ format: 1, slice }));
  });
  await page.goto('/');
  await expect(page.getByRole('alert')).toHaveText('Die App kann gerade nicht angezeigt werden.');
  const press = (name: string) =>
    Promise.all([page.waitForEvent('load'), page.getByRole('button', { name }).click()]);
  await press('Erneut versuchen');
  // The button is there again after a plain retry, because that load met the same damaged store.
  await press('Inhalte neu laden');
  await expect(page.getByText('Anna Berger').first()).toBeVisible();
});
