/*
 * Plays the ways to log in through a browser, from the intro slides to the member's name on the
 * screen, against a backend that tests steer through `backend.control`. `openLogin` loads the app
 * and skips the slides, `logIn` sends the password form, `acceptTerms` passes the terms and
 * `expectLoggedIn` waits for the name. Faults, settings and member data have to be in place before
 * the step that asks the backend for them. What the app keeps between loads lies in the browser's
 * storage, which some tests rely on and one clears midway.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { passDoublePress } from './pauses';

const PASSWORD = 'Kipferl2024';
const CODE = '123456';

interface SentRequest {
  method: string;
  path: string;
  status: number;
}

/**
 * Playwright refuses to act on a locator that matches several elements, so hidden copies of a test
 * id are dropped first. The locator is looked up anew at each use and may be made before the
 * element exists.
 */
const visible = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });
const closeAlert = (page: Page) => page.getByTestId('alert.button.0').click();
/**
 * The name may stand in several places, so the first visible one counts. The limit of its own
 * leaves time for the requests of a login.
 */
const expectLoggedIn = (page: Page, name: string) =>
  expect(page.getByText(name).filter({ visible: true }).first()).toBeVisible({ timeout: 20_000 });

async function openLogin(page: Page) {
  await page.goto('/');
  await visible(page, 'introPager.skip').click();
}

async function logIn(page: Page, member: string, password = PASSWORD) {
  await visible(page, 'auth.input.email').fill(`${member}@tesmar.example`);
  await visible(page, 'auth.input.password').fill(password);
  // Each password login is pressed twice on purpose; the first test counts the requests to prove
  // that one goes out per double press.
  await visible(page, 'auth.input.login').dblclick();
}

async function acceptTerms(page: Page) {
  await visible(page, 'tosModal.checkbox').click();
  await visible(page, 'button.tosModalAccept').click();
}

test.beforeEach(({ page }) =>
  page.addInitScript(() => {
    // The script runs at each load, before the app's own code. `??=` keeps a device that an
    // earlier load in this tab has stored, so its state outlasts a reload.
    sessionStorage.device ??= JSON.stringify({ permissions: { notifications: 'granted' } });
  }),
);

test('the slides show once; a wrong password is told, and a double press logs in once', async ({
  page,
  backend,
}) => {
  await page.setViewportSize({ width: 360, height: 760 });
  await page.goto('/');
  const getHeight = async (button: string, text: string) =>
    (await visible(page, `introPager.${button}`).getByText(text).boundingBox())!.height;
  // A single short word can't wrap, so its height stands for one line. Should "Los geht's" break
  // at its space on this narrow screen, it would be higher and the comparison below would fail.
  const oneLine = await getHeight('next', 'Weiter');
  // A double press has to turn one slide, so two passes end at the slide with `done`. The pause
  // makes the second pair of clicks a press of its own.
  for (const _slide of [1, 2]) {
    await visible(page, 'introPager.next').dblclick();
    await passDoublePress(page);
  }
  expect(await getHeight('done', "Los geht's")).toBe(oneLine);
  await visible(page, 'introPager.done').click();
  // The login button is pressed right after the reload, without a skip: slides that have been
  // finished must not come back.
  await page.reload();
  await visible(page, 'auth.loginButton').click();

  await logIn(page, 'anna', 'falsch');
  await expect(page.getByTestId('alert')).toContainText('Email oder Passwort sind falsch');
  await closeAlert(page);
  await logIn(page, 'anna');
  await expectLoggedIn(page, 'Anna Berger');

  // The wrong password gives 400 and the right one 200. If a double press sent its request twice,
  // the list would be longer, such as [400, 400, 200].
  const requests = (await backend.control('requests')) as SentRequest[];
  const logins = requests.filter(({ path }) => path.endsWith('/users/token/'));
  expect(logins.map(({ status }) => status)).toEqual([400, 200]);
});

test('a login that fails half-way leaves the member logged out and free to try again', async ({
  page,
  backend,
}) => {
  await openLogin(page);
  await visible(page, 'auth.loginButton').click();
  // The fault hits the profile and not the request for the token, so the login breaks off between
  // the two. `times: 1` uses it up, which lets the second attempt through.
  const fault = { path: '/users/profile/', status: 500, delay: 2000, times: 1 };
  await backend.control('faults', [fault]);
  await logIn(page, 'anna');
  await expect(page.getByTestId('alert')).toContainText('Fehler');
  await closeAlert(page);
  // Going back and finding the login button again shows that the member was not left half logged
  // in.
  await page.evaluate(() => (globalThis as any).device.back());
  await visible(page, 'auth.loginButton').click();
  await logIn(page, 'anna');
  await expectLoggedIn(page, 'Anna Berger');
});

test('a forgotten password is reset by mail', async ({ page }) => {
  await openLogin(page);
  await visible(page, 'auth.loginButton').click();
  await visible(page, 'auth.input.email').fill('niemand@tesmar.example');
  await visible(page, 'button.forgotPassword').click();

  await visible(page, 'button.resetPassword').click();
  await expect(page.getByTestId('alert')).toContainText('E-Mail nicht gefunden');
  await closeAlert(page);
  // The login form uses the same test id for its address, hence the search within the reset
  // screen. The value has come along from that form and must survive the failed attempt.
  const address = page.getByTestId('screen.passwordReset').getByTestId('auth.input.email');
  await expect(address).toHaveValue('niemand@tesmar.example');

  await address.fill('anna@tesmar.example');
  await visible(page, 'button.resetPassword').click();
  await expect(page.getByTestId('alert')).toContainText('anna@tesmar.example');
  await closeAlert(page);
  await expect(visible(page, 'auth.input.login')).toBeVisible();
});

test('a one-time code is sent only after the terms, and its last digit logs in', async ({
  page,
}) => {
  await openLogin(page);
  await page.getByText('Mit E-Mail anmelden').click();
  // Accepting without the tick only brings an alert. The terms stay open until they are declined,
  // and the next try has to ask for them again.
  await visible(page, 'button.tosModalAccept').click();
  await expect(page.getByTestId('alert')).toContainText('zustimmen');
  await closeAlert(page);
  await page.getByText('Ablehnen').click();
  await expect(page.getByTestId('button.tosModalAccept')).toBeHidden();

  await page.getByText('Mit E-Mail anmelden').click();
  await acceptTerms(page);
  await visible(page, 'otpScreen.email').fill('anna@tesmar.example');
  await visible(page, 'otpScreen.sendCode').click();
  // No button is pressed after the code: filling in the sixth digit sends it. A refused code
  // leaves the field usable, so the right one follows without sending a new mail.
  await visible(page, 'otpScreen.code').fill('111111');
  await expect(page.getByTestId('alert')).toContainText('ungültig');
  await closeAlert(page);
  await visible(page, 'otpScreen.code').fill(CODE);
  await expectLoggedIn(page, 'Anna Berger');
});

test('a member who must use a code is led there from the password', async ({ page }) => {
  await openLogin(page);
  await visible(page, 'auth.loginButton').click();
  await logIn(page, 'otto');
  await expect(visible(page, 'otpScreen.editEmail')).toHaveText('otto@tesmar.example');
  await visible(page, 'otpScreen.code').fill(CODE);
  await expectLoggedIn(page, 'Otto');
});

test('a sign-in that Google, Apple or Facebook ends keeps the member at the login', async ({
  page,
}) => {
  await page.addInitScript(() => {
    // Builds on the device that `beforeEach` stores, which must be there by now: `JSON.parse`
    // throws on a missing one.
    const device = {
      ...JSON.parse(sessionStorage.device),
      os: 'ios',
      osVersion: '17',
      google: { code: 'SIGN_IN_CANCELLED' },
      apple: { identityToken: 'gesperrt' },
    };
    sessionStorage.device = JSON.stringify(device);
  });
  await openLogin(page);
  const signIn = async (service: string) => {
    await page.getByText(`Mit ${service} anmelden`).filter({ visible: true }).click();
    await acceptTerms(page);
  };
  // No alert is awaited after the cancelled Google sign-in; the Apple button has to be within
  // reach at once. Each service asks for the terms anew, as `signIn` expects.
  await signIn('Google');
  await signIn('Apple');
  await expect(page.getByTestId('alert')).toContainText('Registrierung mit Apple nicht möglich');
  await closeAlert(page);
  await signIn('Facebook');
  await expectLoggedIn(page, 'Gina Lang');
});

test('a login link logs in after the terms; used up, it leads to the code', async ({
  page,
  backend,
}) => {
  const link = `${backend.url}/l?data=${encodeURIComponent(
    JSON.stringify({ token: 'magic-anna', email: 'anna@tesmar.example' }),
  )}`;
  // The function runs in the browser and can't see the test's variables, so the link is handed
  // over as an argument.
  const openLink = (tab: Page) => tab.evaluate((url) => (globalThis as any).device.link(url), link);

  await openLogin(page);
  await openLink(page);
  // Declining must not use up the link: its own dialog stays and offers the terms once more.
  await page.getByText('Ablehnen').click();
  await visible(page, 'magicLinkModal.showTerms').click();
  await acceptTerms(page);
  await expectLoggedIn(page, 'Anna Berger');

  // Drops the session and the memory of the slides, so `openLogin` finds its skip button again.
  // The token was spent on the first login, and only the address in the link is still of use.
  await page.evaluate(() => localStorage.clear());
  await openLogin(page);
  await openLink(page);
  await acceptTerms(page);
  await expect(visible(page, 'otpScreen.email')).toHaveValue('anna@tesmar.example');
});

test('a login that the server defines leads an unknown customer on', async ({ page, backend }) => {
  await backend.control('settings', { profile: 'custom-login' });
  await openLogin(page);
  const button = page.getByText('Anmelden', { exact: true }).filter({ visible: true });
  const number = page.getByPlaceholder('Kundennummer').filter({ visible: true });

  // The space is typed on purpose: the field is expected to hold "900501" afterwards. This number
  // is the unknown one, while 900500 below belongs to a card. The birthday is entered once and has
  // to be kept for the second try.
  await number.fill('900 501');
  await page.getByText('Geburtstag').click();
  await page.locator('input[type=date]').fill('1990-02-01');
  await page.getByText('Bestätigen').click();
  await button.click();
  await acceptTerms(page);
  await expect(page.getByText('Karte noch nicht registriert')).toBeVisible();

  await page.getByText('Andere Karte').click();
  await expect(number).toHaveValue('900501');
  await number.fill('900500');
  await button.click();
  await acceptTerms(page);
  // The card's account has neither address nor number to reach the member.
  for (const label of ['Email *', 'Email wiederholen']) {
    await page.getByPlaceholder(label, { exact: true }).fill('karl@tesmar.example');
  }
  await page.getByText('Weiter', { exact: true }).click();
  await expect(page.getByText('Bitte E-Mail verifizieren')).toBeVisible();
  // The shorthand below makes this name the key of the member's record, so renaming the variable
  // would change what is sent. The address has to count as verified before the button is pressed.
  const notificationpreferences = { is_email_verified: true };
  await backend.control('member/karl', { notificationpreferences });
  await page.getByText('E-Mail bestätigt').click();
  await expectLoggedIn(page, 'Karl');
});
