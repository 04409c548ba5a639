/*
 * Changes the theme in the running app and reads computed colours to see whether the screens
 * follow. The first test goes through the picker and the restart; the second one calls
 * `wearNextTheme` directly, so that open headers are watched without a reload in between.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';
import { IN_REACH } from './menu';
import { wearNextTheme } from './wearNextTheme';

const groundColor = (page: Page) =>
  page
    .getByTestId('tabBarItem.News')
    .evaluate((element) => getComputedStyle(element).backgroundColor);

/**
 * Presses the titles one after the other, from the menu down. A click needs exactly one match, so
 * the filters leave out equal titles that are hidden or out of reach.
 */
async function openFromShowcase(page: Page, ...titles: string[]) {
  await page.getByTestId('tabBarItem.Mehr').click();
  for (const title of ['Schaufenster', ...titles]) {
    await page
      .getByText(title, { exact: true })
      .and(page.locator(IN_REACH))
      .filter({ visible: true })
      .click();
  }
}

test('another theme dresses the app at once and stays after the restart', async ({ page }) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect.poll(() => groundColor(page)).toBe('rgb(255, 255, 255)');

  await openFromShowcase(page, 'App', 'Farben');
  // Picking this one must not ask for a restart, while the next one does.
  await page.getByText('Tesmar', { exact: true }).click();
  await expect(page.getByTestId('alert')).toBeHidden();
  await page.getByText('Tesmar bei Nacht').click();
  await expect.poll(() => groundColor(page)).toBe('rgb(42, 32, 27)');

  // A list compares the number of buttons too: the restart is the sole choice.
  await expect(page.getByTestId(/^alert\.button\./)).toHaveText(['Neu starten']);
  await Promise.all([page.waitForEvent('load'), page.getByTestId('alert.button.0').click()]);
  await expect.poll(() => groundColor(page)).toBe('rgb(42, 32, 27)');
});

test('what stands in open headers follows another theme', async ({ page }) => {
  await loginAs(page, 'anna');
  const title = page.getByRole('heading', { name: 'Freunde einladen' });
  const button = page.getByTestId('locations.toggleMap').getByText('Karte');
  for (const [way, inHeader] of [
    [['Club', 'Freunde einladen'], title],
    [['Filialen', 'Liste mit Symbolen'], button],
  ] as const) {
    await page.goto('/');
    await openFromShowcase(page, ...way);
    await expect(inHeader).toHaveCSS('color', 'rgb(51, 36, 26)');
    // With two ids the call is a switch: index 0 gives (0 + 1) % 2 = 1, and the second call gives
    // (1 + 1) % 2 = 0, which puts the first theme back before the next round.
    await wearNextTheme(page, ['marivo.vastane.vastane', 'dark']);
    await expect(inHeader).toHaveCSS('color', 'rgb(248, 238, 225)');
    await wearNextTheme(page, ['marivo.vastane.vastane', 'dark']);
  }
});
