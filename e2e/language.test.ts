import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';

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
  await expect(button).toHaveText('Restart');
  await Promise.all([page.waitForEvent('load'), button.click()]);

  await openAppMenu(page);
  await press(page, 'Farben');
  await press(page, 'Tesmar');
  await expect(button).toHaveText('Neu starten');
});
