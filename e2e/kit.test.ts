/*
 * Drives single components in the gallery with mouse and keyboard, without a login. Every test
 * starts with open, which loads one gallery page and waits until it shows something. The checks
 * rest on what can be seen, such as a dialog, a toast, a row or the edge of a text.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

const open = async (page: Page, name: string) => {
  await page.goto(`/?gallery=${name}`);
  await expect(page.getByRole('progressbar').or(page.getByText(/./)).first()).toBeVisible();
};

test('an alert waits for its button, above every modal', async ({ page }) => {
  await open(page, 'Dialogs');
  await page.getByRole('button', { name: 'Open', exact: true }).click();
  await page.getByRole('button', { name: 'Alert', exact: true }).click();
  const alert = page.getByRole('alertdialog');
  // Escape must not close the alert; the dialog further down does give way to it and says so in a
  // toast.
  await page.keyboard.press('Escape');
  await expect(alert).toBeVisible();
  await page.getByTestId('alert.button.0').click();
  await expect(alert).toBeHidden();

  // The modal under the alert is still open, and going back on the device closes it.
  await page.evaluate(() => globalThis.device?.back());
  await expect(page.getByText('The back button closes it too.')).toBeHidden();

  await page.getByRole('button', { name: 'Ask something' }).click();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('toast')).toHaveText('Dismissed');
});

test('a list loads further rows while it scrolls, and reloads by button and wheel', async ({
  page,
}) => {
  await open(page, 'ListView');
  const reload = page.getByTestId('refreshControl');
  // The wheel acts on what lies under the pointer, so the pointer is placed over the list first.
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 3000);
  await expect(page.getByText('Visit 21', { exact: true })).toBeAttached();

  await reload.click();
  await expect(page.getByText('Visit 21', { exact: true })).toBeHidden();
  await expect(reload).toBeVisible();

  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, -5000);
  // The first turn of the wheel just reaches the top. After the pause the second one is a movement
  // of its own, and it sets off the reload.
  await page.waitForTimeout(400);
  await page.mouse.wheel(0, -100);
  await expect(reload).toBeHidden();
});

test('pages turn with the mouse, and a drag is no press', async ({ page }) => {
  await open(page, 'Pagers');
  const pager = page.getByText('2', { exact: true }).last();
  const box = (await pager.boundingBox())!;
  await page.mouse.move(300, box.y);
  await page.mouse.down();
  // A drag takes its time: pages turn by its speed.
  for (let x = 280; x >= 60; x -= 10) {
    await page.mouse.move(x, box.y);
    // There are 23 steps from 280 down to 60, so the 240 pixels from the start at 300 take at
    // least 230 ms.
    await page.waitForTimeout(10);
  }
  await page.mouse.up();
  await expect(page.getByText('Page 3', { exact: true })).toBeVisible();
  // An alert here would mean that the drag was taken as a press.
  await expect(page.getByRole('alertdialog')).toBeHidden();
});

test('a page in a frame and the app talk with each other', async ({ page }) => {
  await open(page, 'WebView');
  const talking = page.frameLocator('iframe').nth(1);
  await talking.getByText('Greet the app').click();
  await expect(page.getByTestId('alert.message')).toHaveText('Hello app');
  await expect(talking.getByText('The app says hello')).toBeVisible();
});

test('a text that is made for a wide page fits into the phone', async ({ page }) => {
  await open(page, 'PelnaHtml');
  for (const text of [/^An e-\S+ program/, '6 a.m. to 6 p.m.']) {
    const { x, width } = (await page.getByText(text).boundingBox())!;
    expect(x + width).toBeLessThanOrEqual(390);
  }
});
