/*
 * Breaks the whole backend and checks that the screens listed in `folders` offer a retry, show no
 * technical text and recover once the retry is pressed. One test is generated per folder and
 * visits its screens in turn. Each round sets the fault, clears it and goes back, so that the next
 * title is in reach again.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';

const shown = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last();
const goBack = (page: Page) =>
  page.getByTestId('button.header.back').filter({ visible: true }).last().click();

const DOWN = [{ path: '*', status: 502, raw: '<h1>Bad gateway</h1>' }];
const PROGRAM_TEXT = /JSON|undefined|null|Bad gateway|Failed|TypeError/;

/** Folders of the showcase with screens that load something of their own. */
const folders = {
  Club: ['Einkäufe', 'Prämien im Raster', 'Kaffeepass', 'Rechnungsarchiv'],
  Filialen: ['Liste mit Symbolen', 'Filialen mit Filter'],
  'Rezepte und mehr': ['Rezepte', 'Kurse', 'Aktionen', 'Seiten'],
  Inhalte: [
    'Über uns',
    'Über unser Brot',
    'Speisekarte, kompakt',
    'Bücher',
    'Veranstaltungen',
    'Fotos',
    'Videos',
    'Orte',
    'Backvideos',
  ],
};

for (const [folder, titles] of Object.entries(folders)) {
  test(`lists in "${folder}" say that they could not be loaded, and come back`, async ({
    page,
    backend,
  }) => {
    test.slow();
    await loginAs(page, 'anna');
    await page.goto('/');
    await page.getByTestId('tabBarItem.Mehr').click();
    for (const title of ['Schaufenster', folder]) await shown(page, title).click();
    for (const title of titles) {
      // The fault is set only now, with the folder already open, so that it hits the loading of
      // the screen and not the way to it.
      await backend.control('faults', DOWN);
      await shown(page, title).click();
      const retry = page.getByText('Erneut versuchen').filter({ visible: true });
      await expect(retry.first(), title).toBeVisible();
      // Catches the body of the 502 as well as values that were printed raw.
      await expect(page.getByText(PROGRAM_TEXT).filter({ visible: true }), title).toHaveCount(0);
      await expect(page.getByTestId('tabBarItem.Mehr')).toBeVisible();

      await backend.control('faults', []);
      await retry.first().click();
      await expect(retry, title).toHaveCount(0);
      await goBack(page);
      await expect(shown(page, title)).toBeVisible();
    }
  });
}
