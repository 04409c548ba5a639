/*
 * Filters, creates, changes and deletes recipes through the configured lists and forms. The second
 * test lets the backend lose one answer per kind of write, so every step shows whether the app
 * copes without harm to the entry.
 */
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';

test('a filtered list follows what becomes of its entries', async ({ page }) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Mehr').click();
  for (const title of ['Schaufenster', 'Rezepte und mehr', 'Rezepte mit Filter', 'Filter']) {
    await page.getByText(title, { exact: true }).filter({ visible: true }).click();
  }
  await page.getByRole('checkbox', { name: 'Süßes' }).click();
  await expect(page.getByText('Name: Omas Bauernbrot')).toBeHidden();
  await page.getByText('Name: Zimtschnecken').click();
  await page.getByText('Eintrag löschen').click();
  // Deleting asks first; the alert's first button confirms it.
  await page.getByTestId('alert.button.0').click();
  await expect(page.getByText('Rezepte aus dem Club')).toBeVisible();
  await expect(page.getByText('Name: Zimtschnecken')).toBeHidden();
});

test('a member shares a recipe, changes it and takes it back, although every answer is lost', async ({
  page,
  backend,
}) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Mehr').click();
  for (const title of ['Schaufenster', 'Rezepte und mehr', 'Rezepte']) {
    await page.getByText(title, { exact: true }).filter({ visible: true }).click();
  }
  await page.getByText('Neu', { exact: true }).click();
  await page.getByTestId('input.name').fill('Mohnstrudel');
  await page.getByTestId('input.minuten').fill('90');
  // One fault per method, each used up after a single request: creating, changing and deleting
  // each lose one answer, and the next attempt gets through.
  await backend.control(
    'faults',
    ['POST', 'PATCH', 'DELETE'].map((method) => ({
      method,
      path: '/cms/instance*',
      lost: true,
      times: 1,
    })),
  );
  await page.getByTestId('button.submit').click();

  const entry = page.getByText('Name: Mohnstrudel');
  // The click needs exactly one match. A recipe stored twice after the lost answer would make it
  // fail.
  await entry.click();
  // Emptying a field has to remove its value: 'Minuten: 90' must be gone later, not merely left
  // unchanged.
  await page.getByTestId('input.minuten').fill('');
  await page.getByTestId('input.zubereitung').fill('Teig rasten lassen.');
  await page.getByTestId('button.submit').click();
  // The new text shows that the changed entry has arrived, so the missing minutes below aren't
  // just a page that is still loading.
  await expect(page.getByText('Zubereitung: Teig rasten lassen.')).toBeVisible();
  await expect(page.getByText('Minuten: 90')).toBeHidden();

  // A second press that comes too soon after the first one doesn't count.
  await expect(async () => {
    await entry.click({ timeout: 1000 });
    await expect(page.getByText('Eintrag löschen')).toBeVisible({ timeout: 1000 });
  }).toPass();
  await page.getByText('Eintrag löschen').click();
  await page.getByTestId('alert.button.0').click();
  await expect(page.getByText('Rezepte aus dem Club')).toBeVisible();
  await expect(entry).toBeHidden();
});
