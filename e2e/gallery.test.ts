import { expect, test } from './fixtures';

test('every component of the gallery draws without an error in the console', async ({ page }) => {
  const errors: string[] = [];
  let place = 'the list';
  const report = (text: string) => errors.push(`${place}: ${text}`);
  page.on('console', (message) => message.type() === 'error' && report(message.text()));
  page.on('pageerror', (error) => report(String(error)));

  await page.goto('/?gallery');
  await expect(page.getByTestId('gallery.Button')).toBeVisible();
  const names = await page.getByTestId(/^gallery\./).allTextContents();
  for (const name of names) {
    place = name;
    await page.goto(`/?gallery=${name}`);
    await expect(page.locator('#root')).toContainText(/\w/);
  }
  expect(errors).toEqual([]);
});
