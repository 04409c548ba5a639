/*
 * Runs the receipt features of the app against the test backend: scanning fiscal codes and
 * coupons, archiving photos and uploading them. `openReceipts` logs in and walks through the menu
 * to a screen, while `globalThis.device` plays the phone and delivers scans, pushes, the back
 * button and the network state. Several tests end by reading the backend's request log, so they
 * prove what was sent and not only what the screen shows.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';

const FISCAL_CODE =
  '_R1-AT1_K201_1001_2024-05-02T08:15:00_4,20_0,00_0,00_0,00_0,00_Zm9v_1a2b_YmFy_c2ln';

async function openReceipts(page: Page, screen: string): Promise<void> {
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Mehr').click();
  const folder = page.getByTestId('screen.subNavigation');
  // The titles are pressed one after the other, so each must be reachable from the screen that the
  // press before it has opened.
  for (const title of ['Schaufenster', 'Club', screen]) {
    await folder.getByText(title, { exact: true }).click();
  }
}

test('the code of a receipt gives points only once', async ({ page }) => {
  await openReceipts(page, 'Rechnung einreichen');
  await page.getByRole('button', { name: 'QR Code scannen' }).click();
  await expect(page.getByText('Bitte den QR Code auf dem Beleg')).toBeVisible();
  // The callback runs in the browser, where the constants of this module don't exist, so the code
  // travels as an argument of `evaluate`.
  await page.evaluate((code) => globalThis.device?.scan(code), FISCAL_CODE);
  await expect(page.getByText('Herzlichen Glückwunsch')).toBeVisible();
  await page.getByRole('button', { name: 'Weiter' }).click();
  await expect(page.getByText('Herzlichen Glückwunsch')).toBeHidden();

  // This loads the app anew, so the refusal that follows can't come from something the first
  // scanner screen held in memory.
  await openReceipts(page, 'Rechnung einreichen');
  await page.getByRole('button', { name: 'QR Code scannen' }).click();
  await page.evaluate((code) => globalThis.device?.scan(code), FISCAL_CODE);
  // The alert is awaited first: on its own, the check for a hidden congratulation would pass at
  // once, before the app has reacted to the scan.
  await expect(page.getByRole('alertdialog')).toBeVisible();
  await expect(page.getByText('Herzlichen Glückwunsch')).toBeHidden();
});

test('a code whose receipt has to be seen gives its points once the photo is there', async ({
  page,
  backend,
}) => {
  // Only the shop part changes, so the code begins with `_R1-AT1_KBILD_1001`. For this one the app
  // is expected to ask for a photo before it gives points.
  const code = FISCAL_CODE.replace('K201', 'KBILD');
  await openReceipts(page, 'Rechnung einreichen');
  await page.getByRole('button', { name: 'QR Code scannen' }).click();
  await page.evaluate((text) => globalThis.device?.scan(text), code);
  await expect(page.getByTestId('alert.message')).toContainText('Foto');
  await page.getByTestId('alert.button.0').click();
  await page.getByText('Überspringen').click();
  await page.getByTestId('receiptPhoto.take').click();
  await page.getByTestId('receiptPhoto.submit').click();
  await expect(page.getByText('Herzlichen Glückwunsch')).toBeVisible();
  await page.getByRole('button', { name: 'Weiter' }).click();
  await page.getByText('Später', { exact: true }).click();
  await expect(page.getByRole('button', { name: 'QR Code scannen' })).toBeVisible();
  const requests = (await backend.control('requests')) as { path: string; body: object }[];
  const sent = requests.filter(({ path }) => path.endsWith('/rksv-redeem/'));
  // Comparing the whole list fixes number and order: first the bare code, then the same code with
  // the image. A repeated request, or a photo sent without its code, would fail here.
  expect(sent.map(({ body }) => body)).toEqual([
    { receipt: code },
    { receipt: code, image: expect.any(String) },
  ]);
});

test('a congratulation closed by the phone leaves the scanner ready for the next code', async ({
  page,
  backend,
}) => {
  // Codes are scanned as links on the backend's own address: `BROT10` becomes the path
  // `/c/at/code/BROT10/` behind it.
  const scan = (code: string) =>
    page.evaluate((text) => globalThis.device?.scan(text), `${backend.url}/c/at/code/${code}/`);
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('loyalty.couponScan').click();
  const hint = page.getByText('Bitte mit der Kamera den QR Code scannen');
  await expect(hint).toBeVisible();
  await scan('BROT10');
  await expect(page.getByText('Herzlichen Glückwunsch')).toBeVisible();
  await page.evaluate(() => globalThis.device?.back());
  // The hint shows that the scanner is in front again; the answer to `SCHON` then proves that it
  // also takes codes again.
  await expect(hint).toBeVisible();
  await scan('SCHON');
  await expect(page.getByRole('alertdialog')).toContainText('schon eingelöst');
});

test('an archived receipt can be added, also after a try without a network, and deleted', async ({
  page,
}) => {
  await openReceipts(page, 'Rechnungsarchiv');
  // The member starts with three receipts, so four after adding and three after deleting are
  // counted from here.
  await expect(page.getByTestId('receipt.delete')).toHaveCount(3);
  await page.getByRole('button', { name: 'Neuen Beleg archivieren' }).click();
  await page.getByTestId('receiptPhoto.take').click();
  const submit = page.getByTestId('receiptPhoto.submit');
  // Only the sending is tried offline. The photo must survive the failed try, because the second
  // press of `submit` follows without taking another one.
  await page.evaluate(() => globalThis.device?.set({ online: false }));
  await submit.click();
  await expect(page.getByTestId('alert.message')).toHaveText(/Keine Internetverbindung/);
  await page.getByTestId('alert.button.0').click();
  await page.evaluate(() => globalThis.device?.set({ online: true }));
  await submit.click();
  await expect(page.getByTestId('receipt.delete')).toHaveCount(4);
  await page.getByTestId('receipt.delete').first().click();
  // The receipt is deleted only after a question, which the last button confirms.
  await page.getByRole('alertdialog').getByRole('button').last().click();
  await expect(page.getByTestId('receipt.delete')).toHaveCount(3);
});

test('a receipt photo is sent with what the member types, and the way back skips it', async ({
  page,
  backend,
}) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect(page.getByTestId('reward.item.1001')).toBeVisible();
  await page.evaluate((message) => globalThis.device?.push(message, 'tapped'), {
    data: { open_type: 'app_screen', screen: 'marivo.invoice.ScanInvoiceScreen' },
    messageId: 'receipt',
  });
  await page.getByText('Überspringen').click();
  await page.getByTestId('receiptPhoto.take').click();
  const [count, comment] = [page.getByRole('textbox').first(), page.getByRole('textbox').last()];
  await count.click();
  // The field is filled in already, and the cursor goes behind its text: a typed 2 turns the 1
  // into 12, the `product_count` expected below.
  await page.keyboard.press('End');
  await page.keyboard.type('2');
  await comment.click();
  await page.keyboard.type('Zweiter Versuch');
  await page.getByTestId('receiptPhoto.submit').click();
  await page.getByRole('alertdialog').getByRole('button').click();
  const requests = (await backend.control('requests')) as { path: string; body: object }[];
  const sent = requests.find(({ path }) => path.endsWith('/receipt/upload/'));
  expect(sent?.body).toMatchObject({ product_count: 12, user_message: 'Zweiter Versuch' });
  await expect(page.getByText('Foto auswählen').last()).toBeVisible();
  await page.evaluate(() => globalThis.device?.back());
  await expect(page.getByTestId('reward.item.1001')).toBeVisible();
});

test('a photo that is not sent yet stays below the scanner that a push opens', async ({
  page,
  backend,
}) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect(page.getByTestId('reward.item.1001')).toBeVisible();
  const openScanner = (messageId: string) =>
    page.evaluate((id) => {
      const data = { open_type: 'app_screen', screen: 'marivo.invoice.ScanInvoiceScreen' };
      globalThis.device?.push({ data, messageId: id }, 'tapped');
    }, messageId);
  // Two photo screens can be open here, one below the other. Filtering by visibility picks the
  // upper one, where a bare test id would match both and make Playwright refuse the click.
  const shown = (testId: string) => page.getByTestId(testId).filter({ visible: true });
  const comment = page.getByRole('textbox').filter({ visible: true }).last();
  const takePhoto = async (text: string) => {
    await shown('receiptPhoto.take').click();
    // The empty comment proves that the upper screen starts afresh instead of taking over the text
    // of the one below.
    await expect(comment).toHaveValue('');
    await comment.fill(text);
  };
  const send = async () => {
    await shown('receiptPhoto.submit').click();
    await page.getByRole('alertdialog').getByRole('button').click();
    await expect(shown('receiptPhoto.submit')).toBeHidden();
  };
  await openScanner('1');
  await page.getByText('Überspringen').click();
  await takePhoto('unten');
  await openScanner('2');
  await takePhoto('oben');
  await send();
  await page.evaluate(() => globalThis.device?.back());
  await expect(comment).toHaveValue('unten');
  await send();
  const requests = (await backend.control('requests')) as { path: string; body: object }[];
  const sent = requests.filter(({ path }) => path.endsWith('/receipt/upload/'));
  // The upper screen is sent first, so `oben` arrives first. The lower one has kept its photo as
  // well as its text, since `send` presses submit without taking a new photo.
  expect(sent.map(({ body }) => body)).toMatchObject([
    { user_message: 'oben' },
    { user_message: 'unten' },
  ]);
});
