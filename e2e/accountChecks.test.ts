/*
 * Takes members whose account still lacks something, or is under suspicion, from the start page
 * towards the app and checks which screen ends up on top. Sign-in goes either through loginAs or
 * through the real form in logIn; after that the tests press visible titles. A result is mostly
 * read with a trial click, because plain visibility says nothing about what covers what. Where the
 * server's view has to differ, backend.control changes it before the login or between two steps,
 * and globalThis.device plays the phone with its pushes and changes of app state.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';

// What an account still needs stands between the login and the app.

const press = (page: Page, title: string) =>
  page.getByText(title, { exact: true }).filter({ visible: true }).last().click();

/** Screens that lie below count as visible. */
const isInFront = (element: Locator) => element.click({ trial: true });

/**
 * Uses the real form, for tests in which the login itself matters. It has to start without a
 * session, since it expects the introduction first, and it returns right after the last click, so
 * callers must wait for the next screen themselves.
 */
async function logIn(page: Page, member: string) {
  await page.goto('/');
  await press(page, 'Überspringen');
  await press(page, 'Hier einloggen');
  await page.getByTestId('auth.input.email').fill(`${member}@tesmar.example`);
  await page.getByTestId('auth.input.password').fill('Kipferl2024');
  await page.getByTestId('auth.input.login').click();
}

/**
 * A search by role passes over elements that are hidden from assistive technology. With
 * includeHidden the tab is found, and its state can be read, whether or not the screen in front
 * hides it.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name, includeHidden: true });

const alert = (page: Page) => page.getByRole('alertdialog');

/**
 * Both push tests send this target and look for reward.action afterwards: one expects that it
 * never shows, the other that it shows once the check is out of the way.
 */
const REWARD = { open_type: 'reward_details', reward_id: '1001' };

test('an address that is not confirmed holds a member until it is', async ({ page, backend }) => {
  const title = page.getByText('Bitte E-Mail verifizieren');
  await loginAs(page, 'clemens');
  await page.goto('/');
  await expect(title).toBeVisible();
  await page.getByTestId('tabBarItem.Umfragen').click();
  await expect(tab(page, 'Umfragen')).toHaveAttribute('aria-selected', 'true');
  // The tab did change, as the line before proves, yet the title must still be what a pointer
  // would hit. The trial click fails if the tab's own screen has come over it.
  await isInFront(title);

  await press(page, 'E-Mail bestätigt');
  await expect(page.getByText('Email Adresse nicht bestätigt')).toBeVisible();

  // The backend learns of the confirmation only now, so the same button is seen to refuse first
  // and to let the member in afterwards.
  const verified = { notificationpreferences: { is_email_verified: true } };
  await backend.control('member/clemens', verified);
  await press(page, 'E-Mail bestätigt');
  await isInFront(page.getByText('Unser Winterbrot'));
});

test('a new member may put the confirmation off until the next start, and comes in with it', async ({
  page,
  backend,
}) => {
  await loginAs(page, 'clara');
  await page.goto('/');
  await press(page, 'Überspringen');
  await isInFront(page.getByText(/^Clara /));
  // The reload stands for the next start: putting the check off must not outlive it, so the title
  // is expected again.
  await page.reload();
  await expect(page.getByText('Bitte E-Mail verifizieren')).toBeVisible();
  // In the mail app, and back without a press.
  await page.evaluate(() => globalThis.device?.appState('background'));
  // Changed while the app is in the background, so that the return to 'active' is what makes the
  // app notice. No button is pressed between here and the greeting.
  const verified = { notificationpreferences: { is_email_verified: true } };
  await backend.control('member/clara', verified);
  await page.evaluate(() => globalThis.device?.appState('active'));
  await isInFront(page.getByText(/^Clara /));
});

test('a suspicious account leads nowhere but out', async ({ page }) => {
  const title = page.getByText('Mehrfacher Account?');
  await loginAs(page, 'frida');
  await page.goto('/');
  await expect(title).toBeVisible();
  await page.getByTestId('tabBarItem.Umfragen').click();
  await expect(tab(page, 'Umfragen')).toHaveAttribute('aria-selected', 'true');
  await isInFront(title);
  // Signing out loads the page anew. The wait is set up before the press, because a load that
  // finished earlier would be missed.
  await Promise.all([page.waitForEvent('load'), press(page, 'Abmelden')]);
  await expect(page.getByText('Überspringen')).toBeVisible();
});

test('a push opens nothing for a blocked member, also not from its alert', async ({ page }) => {
  const title = page.getByText('Mehrfacher Account?');
  const message = { data: { title: 'Neu', ...REWARD }, messageId: 'new' };
  await loginAs(page, 'frida');
  await page.goto('/');
  await expect(title).toBeVisible();
  await page.evaluate((push) => globalThis.device?.push(push, 'tapped'), message);
  // The second delivery arrives with the app open and raises an alert instead of opening at once;
  // its first button is the other way to the reward that has to stay shut.
  await page.evaluate((push) => globalThis.device?.push(push, 'foreground'), message);
  await alert(page).getByTestId('alert.button.0').click();
  await isInFront(title);
  // Counts in the whole document, so a reward that had opened beneath the check would be found as
  // well.
  await expect(page.getByTestId('reward.action')).toHaveCount(0);
});

test('a push waits until the account owes nothing, then it opens', async ({ page }) => {
  await loginAs(page, 'clara');
  await page.goto('/');
  await expect(page.getByText('Bitte E-Mail verifizieren')).toBeVisible();
  await page.evaluate((data) => globalThis.device?.push({ data }, 'tapped'), REWARD);
  // Putting the confirmation off is enough to release the push: the address is still unconfirmed,
  // as nothing was changed in the backend.
  await press(page, 'Überspringen');
  await isInFront(page.getByTestId('reward.action'));
});

test('missing data is asked for once, after the login', async ({ page }) => {
  await logIn(page, 'bernd');
  await expect(page.getByText('Geschlecht auswählen')).toBeVisible();
  // Goes on without choosing anything. The question counts as asked even when it was left
  // unanswered.
  await press(page, 'Weiter');
  await isInFront(page.getByText(/^Bernd /));
  await page.reload();
  // The greeting comes first because toBeHidden also passes on a page that has not drawn anything
  // yet.
  await expect(page.getByText(/^Bernd /)).toBeVisible();
  await expect(page.getByText('Geschlecht auswählen')).toBeHidden();
});

test('an older customer account is joined once its number is right', async ({ page }) => {
  const number = page.getByPlaceholder('Kundennummer');
  await loginAs(page, 'greta');
  await page.goto('/');
  await number.fill('123');
  await press(page, 'Mit Konto verknüpfen');
  await expect(alert(page)).toContainText(
    'Es konnte kein bestehendes Benutzerkonto gefunden werden',
  );
  await press(page, 'OK');
  // A refused number stays in the field, so the member can correct it instead of typing it again.
  await expect(number).toHaveValue('123');
  await number.fill('900300');
  await press(page, 'Mit Konto verknüpfen');
  await isInFront(page.getByText(/^Greta /));
  await page.reload();
  await expect(page.getByText(/^Greta /)).toBeVisible();
  await expect(number).toBeHidden();
});

test('what was put off can be done from the account, which stays below', async ({ page }) => {
  const row = page.getByText('Kundennummer verknüpfen');
  await loginAs(page, 'greta');
  await page.goto('/');
  await press(page, 'Später');
  await press(page, 'Greta Winkler');
  await row.click();
  // With the account kept below, more than one such field may be in the document; the last one
  // belongs to the screen opened latest.
  await page.getByPlaceholder('Kundennummer').last().fill('900300');
  await press(page, 'Mit Konto verknüpfen');
  await isInFront(page.getByText('Kundennummer: 900300'));
  await expect(row).toBeHidden();
});

test('an answer that makes something else due leads to that, and then into the app', async ({
  page,
  backend,
}) => {
  // Makes the street due only for members whose gender is 'female'. Bernd starts without a gender,
  // so at first only that question is open; choosing 'Weiblich' fulfils the condition, and
  // 'Weiter' must lead to the street before the app.
  const street = { required_conditions: [{ key: 'user.gender', allowed_values: ['female'] }] };
  const patch = { extensions: { auth: { attributes: { street } } } };
  await backend.control('settings', { patch });
  await logIn(page, 'bernd');
  await press(page, 'Geschlecht auswählen');
  await press(page, 'Weiblich');
  await press(page, 'Weiter');
  await page.getByTestId('auth.input.street').fill('Mühlgasse');
  await press(page, 'Weiter');
  await isInFront(page.getByText(/^Bernd /));
});
