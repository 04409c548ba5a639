/*
 * Checks when the target of a push may open if something stands in the way: an expired login, a
 * guest's login or the maintenance screen. Pushes are sent through `globalThis.device`, either as
 * already tapped or, in `show`, as a dialog that has to be answered. The tests share one message
 * as `data` and take `target` as the proof that it opened.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { logIn, loginAs } from './loginAs';

const data = { open_type: 'message_details', server_message_id: 'm-1' };
const target = (page: Page) => page.getByTestId('screen.MessageDetail');
const alert = (page: Page) => page.getByRole('alertdialog');

// The push always arrives during Anna's expired session; the table varies who logs in next, and so
// whether it may open.
for (const [member, opens] of [
  ['anna', true],
  ['petra', false],
] as const) {
  test(`a push that finds the login expired ${opens ? 'waits for its member' : 'is not for the next member'}`, async ({
    page,
    backend,
  }) => {
    await loginAs(page, 'anna');
    await page.goto('/');
    await expect(page.getByText('Anna Berger')).toBeVisible();
    // What a member leaves behind is saved a moment later.
    await page.waitForTimeout(1200);
    // Each fault strikes once, so the reload finds the session invalid while the login afterwards
    // goes through.
    await backend.control('faults', [
      { path: '/users/validate-session/', body: { valid: false }, times: 1 },
      { path: '/users/profile/', status: 401, times: 1 },
    ]);
    await page.reload();
    await expect(alert(page)).toContainText('Sitzung abgelaufen');
    // Sent while the alert is still open, so the push falls between the old session and the next
    // login and has to survive the restart that "OK" brings.
    await page.evaluate((message) => globalThis.device?.push(message, 'tapped'), {
      data,
      messageId: '1',
    });
    await Promise.all([page.waitForEvent('load'), alert(page).getByText('OK').click()]);
    await page.getByText('Überspringen').click();
    await logIn(page, member);
    if (opens) await expect(target(page)).toBeVisible();
    else {
      await expect(page.getByText(/^Petra /)).toBeVisible();
      // A count of zero would hold at once; the pause gives a wrongly kept push time to open.
      await page.waitForTimeout(1000);
      await expect(target(page)).toHaveCount(0);
    }
  });
}

/** A push comes while the app is in front, and the member wants to see what it is about. */
async function show(page: Page) {
  // Without `'tapped'` the app doesn't open the target by itself but asks first.
  await page.evaluate((message) => globalThis.device?.push(message), {
    notification: { title: 'Frische Krapfen' },
    data,
    messageId: '2',
  });
  await alert(page).getByRole('button', { name: 'Anzeigen' }).click();
}

test('what a guest wants to see during the login opens after it', async ({ page }) => {
  await page.goto('/');
  await page.getByText('Überspringen').click();
  await page.getByText('Hier einloggen').filter({ visible: true }).click();
  // The dialog comes up over the login form, which must still be there to fill in afterwards.
  await show(page);
  await page.getByTestId('auth.input.email').fill('anna@tesmar.example');
  await page.getByTestId('auth.input.password').fill('Kipferl2024');
  await page.getByTestId('auth.input.login').click();
  await expect(target(page)).toBeVisible();
});

test('a guest who wants to see a message is asked to log in', async ({ page }) => {
  await page.goto('/');
  await page.getByText('Überspringen').click();
  await page.getByTestId('tabBarItem.News').click();
  await expect(page.getByText('Guten Morgen aus der Backstube!')).toBeVisible();
  await show(page);
  // No press on a login link comes before this: "Anzeigen" is what brings a guest to the login.
  await logIn(page, 'anna');
  await expect(target(page)).toBeVisible();
});

test('what a member wants to see opens after the maintenance, not past it', async ({
  page,
  backend,
}) => {
  await backend.control('settings', { profile: 'maintenance' });
  await loginAs(page, 'anna');
  await page.goto('/');
  const closed = page.getByRole('heading', { name: 'Wartungsmodus' });
  await expect(closed).toBeVisible();
  await show(page);
  // Gives the message time to slip past the closed screen before its absence is checked.
  await page.waitForTimeout(1000);
  await expect(closed).toBeVisible();
  await expect(target(page)).toHaveCount(0);
  await backend.control('settings', { profile: 'demo' });
  // The changed profile alone tells the app nothing. Going to the background and coming back is
  // what makes it look again, without a reload that would lose the waiting message.
  await page.evaluate(() => {
    globalThis.device?.appState('background');
    globalThis.device?.appState('active');
  });
  await expect(target(page)).toBeVisible();
});
