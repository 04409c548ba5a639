/*
 * Visits every component that the gallery lists and fails at the end with all console errors and
 * uncaught exceptions met on the way, each marked with its place.
 */
import { expect, test } from './fixtures';

test('every component of the gallery draws without an error in the console', async ({ page }) => {
  const errors: string[] = [];
  let place = 'the list';
  const report = (text: string) => errors.push(`${place}: ${text}`);
  page.on('console', (message) => message.type() === 'error' && report(message.text()));
  page.on('pageerror', (error) => report(String(error)));

  await page.goto('/?gallery');
  const list = page.getByTestId('gallery.Button');
  await expect(list).toBeVisible();
  const names = await page.getByTestId(/^gallery\./).allTextContents();
  for (const name of names) {
    // The handlers read this when an error arrives, so it must be set before the click.
    place = name;
    await page.getByTestId(`gallery.${name}`).click();
    await expect(list).toBeHidden();
    await expect(page.locator('#root')).toContainText(/\w/);
    await page.goBack();
    await expect(list).toBeVisible();
  }
  expect(errors).toEqual([]);
});
