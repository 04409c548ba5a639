/*
 * Switches the app from German to English through its menu and checks how long that holds: until
 * the next start, which is German again. One test reads the language from a button, the other from
 * the accept-language headers in the server's log of requests.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';

/**
 * A click on several matches fails, so hidden ones are left out.
 */
const press = (page: Page, title: string) =>
  page.getByText(title, { exact: true }).filter({ visible: true }).click();

async function openAppMenu(page: Page) {
  await page.getByTestId('tabBarItem.Mehr').click();
  await press(page, 'Schaufenster');
  await press(page, 'App');
}

test('the app speaks the picked language until it starts again', async ({ page }) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await openAppMenu(page);
  await press(page, 'Sprache');
  await press(page, 'English (United States)');

  const button = page.getByTestId('alert.button.0');
  await openAppMenu(page);
  await press(page, 'Farben');
  await press(page, 'Tesmar bei Nacht');
  // Picking other colours brings up this button, whose text tells the language in use.
  await expect(button).toHaveText('Restart');
  await Promise.all([page.waitForEvent('load'), button.click()]);

  await openAppMenu(page);
  await press(page, 'Farben');
  await press(page, 'Tesmar');
  await expect(button).toHaveText('Neu starten');
});

test('a new language loads again what is open, and a start in another one drops what is stored', async ({
  page,
  backend,
}) => {
  const getLanguages = async (end: string) => {
    const requests = (await backend.control('requests')) as {
      path: string;
      headers: Record<string, string>;
    }[];
    const loads = requests.filter(({ path }) => path.endsWith(end));
    return loads.map(({ headers }) => headers['accept-language']);
  };
  const openPolls = async () => {
    await page.getByTestId('tabBarItem.Umfragen').click();
    await expect(page.getByText('Unser Winterbrot')).toBeVisible();
  };
  await loginAs(page, 'anna');
  await page.goto('/');
  await openPolls();
  await openAppMenu(page);
  await press(page, 'Sprache');
  await press(page, 'English (United States)');
  await openPolls();
  // The list is compared as a whole, so a superfluous load would fail too.
  await expect.poll(() => getLanguages('/polls/')).toEqual(['de', 'en']);
  await page.getByTestId('tabBarItem.Mehr').click();
  await press(page, 'Lob & Tadel an uns');
  await expect.poll(() => getLanguages('/forms/')).toEqual(['de', 'en']);

  // The reload has to wait until the English state is stored. Without that, the third load in
  // German would not show that contents stored in another language are dropped.
  await expect.poll(() => page.evaluate(() => localStorage['store:trellik.i18n'])).toContain('en');
  await page.reload();
  await openPolls();
  await expect.poll(() => getLanguages('/polls/')).toEqual(['de', 'en', 'de']);
});
