/*
 * Signs a new member up through the real form and then checks what the app shows and, in the first
 * test, what it sent. `backend.control` picks the server's profile before the page opens, plants
 * faults and hands back the recorded requests. The first test takes a refused code and two ways
 * back; the second one loses answers and still expects the member to get in. Both go from step to
 * step with `pressNext`.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { passDoublePress } from './pauses';

/**
 * Presses twice on purpose: a step that acted on both presses would skip a screen or send its
 * request again. `passDoublePress` comes after it, so that the next press counts as a new one.
 */
async function pressNext(page: Page) {
  await page.getByTestId('button.next').dblclick();
  await passDoublePress(page);
}

test('a new member signs up with the code of a friend, once', async ({ page, backend }) => {
  await backend.control('settings', { profile: 'grouped-signup' });
  await page.goto('/');
  await page.getByText('Überspringen').click();
  await page.getByText('Neu registrieren').click();
  await page.getByTestId('auth.input.email').fill('nina@tesmar.example');
  await page.getByTestId('auth.input.password').fill('Kipferl2024');
  await page.getByTestId('auth.input.passwordRepeat').fill('Kipferl2024');
  await pressNext(page);

  await page.getByRole('checkbox').first().click();
  // The server refuses this code, so the form must stay open behind the alert. `PETRA1`, filled in
  // further down, is the one it takes.
  await page.getByPlaceholder('Einladungscode').fill('PETRA0');
  await page.getByTestId('auth.tos.checkbox').click();
  await pressNext(page);
  await expect(page.getByRole('alertdialog')).toContainText('Einladungscode ist nicht gültig');
  await page.getByTestId('alert.button.0').click();

  // What has been typed survives the way back, in the header and on the phone.
  const back = () => page.evaluate(() => (globalThis as any).device.back());
  const backTwice = async () => {
    await back();
    await back();
  };
  // Each round presses back twice in a row and must still end on the email step, one screen back
  // and not two. `pressNext` then returns to the code step, where the next round begins.
  for (const goBack of [() => page.getByTestId('header.backButton').dblclick(), backTwice]) {
    await goBack();
    await expect(page.getByTestId('auth.input.email')).toHaveValue('nina@tesmar.example');
    await passDoublePress(page);
    await pressNext(page);
  }
  // As keyboards paste it.
  await page.getByPlaceholder('Einladungscode').fill('PETRA1 ');
  await pressNext(page);
  await expect(page.getByText('Bitte E-Mail verifizieren')).toBeVisible();
  // Below lie the screens of the sign-up, which is over.
  await back();
  await expect(page.getByText(/Zurück-Button doppelt klicken/)).toBeVisible();

  const requests = (await backend.control('requests')) as { path: string; body: any }[];
  // Compares the end of the path, so the version prefix doesn't matter.
  const sent = (end: string) => requests.filter(({ path }) => path.endsWith(end));
  expect(sent('/users/create/')).toHaveLength(1);
  // One entry means that the refused `PETRA0` was never redeemed, and the space typed after
  // `PETRA1` must be gone.
  expect(sent('/invite-code-redeem/').map(({ body }) => body)).toEqual([{ invite_code: 'PETRA1' }]);
});

test('a new member whose sign-up is not answered is in all the same, with the points of a friend', async ({
  page,
  backend,
}) => {
  await backend.control('settings', { profile: 'grouped-signup' });
  // The create request gets no usable answer, and neither does the first token request. `times: 1`
  // ends the second fault, so a later try can log in.
  await backend.control('faults', [
    { path: '/users/create/', lost: true },
    { path: '/users/token/', drop: true, times: 1 },
  ]);
  await page.goto('/');
  await page.getByText('Überspringen').click();
  const link = `${backend.url}/einladung?invite_code=ANNA12`;
  await page.evaluate((url) => globalThis.device?.link(url), link);
  await page.getByText('Neu registrieren').click();
  await page.getByTestId('auth.input.email').fill('nina@tesmar.example');
  await page.getByTestId('auth.input.password').fill('Kipferl2024');
  await page.getByTestId('auth.input.passwordRepeat').fill('Kipferl2024');
  await pressNext(page);
  await page.getByRole('checkbox').first().click();
  await page.getByPlaceholder('Einladungscode').fill('PETRA1');
  await page.getByTestId('auth.tos.checkbox').click();
  await pressNext(page);
  await expect(page.getByTestId('alert.title')).toHaveText('Keine Antwort');
  await page.getByTestId('alert.button.0').click();
  // Nothing is filled in again: the same form, sent once more, has to lead on.
  await pressNext(page);

  await expect(page.getByText('Bitte E-Mail verifizieren')).toBeVisible();
  await page.getByText('Überspringen').click();
  await expect(page.getByText('Schritt 1/1')).toBeVisible();
  await page.getByTestId('auth.input.firstName').fill('Nina');
  await page.getByTestId('auth.input.lastName').fill('Neu');
  await pressNext(page);
  await expect(page.getByText('100 Punkte', { exact: true })).toBeVisible();
  // The friend's link brings no second code.
  await expect(page.getByTestId('invite.redeem')).toBeHidden();
});
