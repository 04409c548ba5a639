import { readConfiguration } from '~/config';
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';
import { readMenu, waitForRest, walk } from './menu';

/** The one browser test that any client's menu passes. */
test('every entry of the menu opens without an error', async ({ page }) => {
  test.setTimeout(180_000);
  const errors: string[] = [];
  // "Failed to load resource" stands beside the address, not with it.
  page.on('console', (message) => {
    if (message.type() === 'error') errors.push(`${message.text()} ${message.location().url}`);
  });
  page.on('pageerror', (error) => errors.push(error.message));
  await loginAs(page, 'anna');
  await page.goto('/');
  await waitForRest(page);
  for (const entry of readMenu(readConfiguration()).children) {
    await walk(page, entry, async (titles) => {
      const path = titles.join(' › ');
      await expect.soft(page.getByTestId('screen.unavailable'), path).toHaveCount(0);
      expect.soft(errors.splice(0), path).toEqual([]);
    });
  }
});
