import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';
import { screenNames } from './screenNames';

const PROGRAM_TEXT = /undefined|\[object|NaN|Error:|is not a|Cannot |JSON/;

/** Spinners in front; other progress bars have a value. */
const countSpinners = (page: Page) =>
  page
    .locator('[role=progressbar]:not([aria-valuenow]):not([inert] *):not([aria-hidden=true] *)')
    .filter({ visible: true })
    .count();

test('every screen that a link opens without its data says so, or shows what it can', async ({
  page,
  backend,
}) => {
  test.setTimeout(240_000);
  await page.addInitScript(() => {
    const now = Date.now;
    let skipped = 0;
    Date.now = () => now() + skipped;
    // Two moves in a short time count as a double press.
    Object.assign(globalThis, { skipTime: () => (skipped += 1000) });
  });
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect(page.getByTestId('tabBarItem.Mehr')).toBeVisible();
  for (const screen of screenNames) {
    const data = encodeURIComponent(JSON.stringify({ open_type: 'app_screen', screen }));
    await page.evaluate((url) => {
      (globalThis as any).skipTime();
      globalThis.device?.link(url);
    }, `${backend.url}/l?data=${data}`);
    await expect.poll(() => countSpinners(page), { message: `${screen} spins` }).toBe(0);
    expect(await page.locator('body').innerText(), screen).not.toMatch(PROGRAM_TEXT);
  }
  await expect(page.getByRole('alert')).toBeHidden();
});
