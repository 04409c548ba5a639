import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';

const groundColor = (page: Page) =>
  page
    .getByTestId('tabBarItem.News')
    .evaluate((element) => getComputedStyle(element).backgroundColor);

async function openPicker(page: Page) {
  await page.getByTestId('tabBarItem.Mehr').click();
  for (const title of ['Schaufenster', 'App', 'Farben']) {
    await page.getByText(title, { exact: true }).filter({ visible: true }).click();
  }
}

test('another theme dresses the app at once and stays after the restart', async ({ page }) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect.poll(() => groundColor(page)).toBe('rgb(255, 255, 255)');

  await openPicker(page);
  await page.getByText('Tesmar', { exact: true }).click();
  await expect(page.getByTestId('alert')).toBeHidden();
  await page.getByText('Tesmar bei Nacht').click();
  await expect.poll(() => groundColor(page)).toBe('rgb(42, 32, 27)');

  await expect(page.getByTestId(/^alert\.button\./)).toHaveText(['Neu starten']);
  await Promise.all([page.waitForEvent('load'), page.getByTestId('alert.button.0').click()]);
  await expect.poll(() => groundColor(page)).toBe('rgb(42, 32, 27)');
});
