/*
 * Tries what members do with their account: profile, password, points and invitations, deletion
 * and history. Each test logs in before its first `goto` and reaches its screen by presses, as a
 * member would. `backend.control` changes the server's data or disturbs its answers, so its place
 * among the presses decides what the app already knows at that moment. `globalThis.device` plays
 * the phone: it takes links and the back button, and notes calls such as sharing. Amounts start
 * from the 1240 points of the member whom `openAccount` and `openPointsForm` log in.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';

/**
 * The last visible match is taken because the same title may also stand on a screen further down,
 * and what opens later usually follows in the document. Capitals count: "Ok" and "OK" are
 * different buttons here.
 */
const press = (page: Page, title: string) =>
  page.getByText(title, { exact: true }).filter({ visible: true }).last().click();

const alert = (page: Page) => page.getByRole('alertdialog');

async function openAccount(page: Page) {
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.News').click();
  await page.getByTestId('header.account').filter({ visible: true }).click();
}

async function openPointsForm(page: Page) {
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Mehr').click();
  for (const title of ['Schaufenster', 'Club', 'Vitrine']) await press(page, title);
  await press(page, 'Punkte versenden');
}

test('a member edits the profile, and hears of a wrong postcode before it is sent', async ({
  page,
}) => {
  await openAccount(page);
  await page.getByTestId('account.button.editProfile').click();
  await page.getByLabel('Vorname').fill('Annika');
  await page.getByLabel('Postleitzahl').fill('80');
  await page.getByTestId('button.save').click();
  await expect(alert(page)).toContainText('Die Postleitzahl hat vier oder fünf Stellen.');
  await press(page, 'OK');

  // Only the postcode is filled in again. The first name has to survive the alert in the open
  // form, as the next lines expect it to be saved.
  await page.getByLabel('Postleitzahl').fill('8010');
  await page.getByTestId('button.save').click();
  await expect(page.getByTestId('account.field.Vorname')).toHaveText('Annika');
  await expect(page.getByTestId('account.field.Adresse')).toHaveText('Mühlgasse, 8010 Graz');
  await expect(page.getByTestId('account.field.Land')).toHaveText('Österreich');
});

test('points for a completed profile show at once', async ({ page, backend }) => {
  await openAccount(page);
  await page.getByTestId('account.button.editProfile').click();
  await page.getByLabel('Vorname').fill('Annika');
  // Stands between opening the form and saving it, as if the server had given 10 points for the
  // profile (1240 + 10). The app shows 1250 only if it asks for the points again.
  await backend.control('member/anna', { points: 1250 });
  await page.getByTestId('button.save').click();
  // On the dashboard, which lies below.
  await expect(page.getByText('1250 Punkte')).toBeAttached();
});

test('a profile that is saved on two phones keeps what each has changed', async ({
  page,
  backend,
}) => {
  await openAccount(page);
  await page.getByTestId('account.button.editProfile').click();
  await page.getByLabel('Vorname').fill('Annika');
  const address = { street: 'Ringweg', street_number: '5', city: 'Wien', city_code: '1010' };
  // Plays the second phone while the form on the first still holds the old address and last name.
  // A form that sent all its fields would overwrite both.
  await backend.control('member/anna', { address, last_name: 'Huber' });
  await page.getByTestId('button.save').click();
  await expect(page.getByTestId('account.field.Vorname')).toHaveText('Annika');
  await expect(page.getByTestId('account.field.Nachname')).toHaveText('Huber');
  await expect(page.getByTestId('account.field.Adresse')).toHaveText('Ringweg, 1010 Wien');
});

test("saving in the account button's form leads back to the account, whatever lies below", async ({
  page,
  backend,
}) => {
  // Has to come before the app starts in `openAccount`. With this setting the account shows one
  // field for the whole name, so the test looks for "Name" instead of "Vorname".
  await backend.control('settings', { profile: 'material-account' });
  await openAccount(page);
  await page.getByTestId('account.button.editProfile').click();
  await page.getByLabel('Vorname').fill('Annika');
  await page.getByTestId('button.save').click();
  await expect(page.getByTestId('account.field.Name')).toHaveText('Annika Berger');
});

test("the phone's back button leads from a form to the account, whose button opens what was closed", async ({
  page,
}) => {
  const back = () => page.evaluate(() => globalThis.device?.back());
  // Serves as the sign that the account itself is in sight: the field is hidden as long as a form
  // covers it.
  const firstName = page.getByTestId('account.field.Vorname');
  await openAccount(page);
  for (const form of ['account.button.editProfile', 'account.password']) {
    await page.getByTestId(form).click();
    await expect(firstName).toBeHidden();
    await back();
    await expect(firstName).toBeVisible();
  }
  await page.getByTestId('account.password').click();
  await page.getByTestId('modal.close').click();
  // The account was closed while the password form was open, so the button has to bring back that
  // form and not the account's first page.
  await page.getByTestId('header.account').filter({ visible: true }).click();
  await expect(page.getByTestId('password.newPassword')).toBeVisible();
  // Pressed on the password form, this leads back to the account, while in the loop above it
  // opened the form for the profile.
  await page.getByTestId('account.button.editProfile').click();
  await expect(firstName).toBeVisible();
});

test('a new password needs the old one', async ({ page, backend }) => {
  await openAccount(page);
  await page.getByTestId('account.password').click();
  // `fill` replaces what a field holds, so each try starts afresh whatever the one before has
  // left.
  const save = async (oldPassword: string) => {
    await page.getByTestId('password.oldPassword').fill(oldPassword);
    await page.getByTestId('password.newPassword').fill('Brezel2025');
    await page.getByTestId('password.newPasswordRepeat').fill('Brezel2025');
    await page.getByTestId('password.save').click();
  };
  await save('Brezel2020');
  await expect(alert(page)).toContainText('Das alte Passwort ist nicht richtig!');
  await press(page, 'OK');

  // Set after the first try, which could otherwise use up the single fault. The third try then
  // reaches the server undisturbed.
  await backend.control('faults', [{ path: '/users/change-password/', status: 500, times: 1 }]);
  await save('Kipferl2024');
  await expect(alert(page)).toContainText('ist leider ein Fehler aufgetreten');
  await press(page, 'OK');

  await save('Kipferl2024');
  await expect(alert(page)).toContainText('erfolgreich');
  await press(page, 'OK');
  await expect(page.getByTestId('account.password')).toBeVisible();
});

test('points go into a link for a friend, although the answer is lost, and leave the account', async ({
  page,
  backend,
}) => {
  await openPointsForm(page);
  await page.getByTestId('sendPoints.amount').fill('100');
  // Only the POST loses its answer. A GET of the same path still works, which leaves the app a way
  // to learn that the link exists: 1240 − 100 = 1140 points remain.
  await backend.control('faults', [{ method: 'POST', path: '*/u2u-transfer/', lost: true }]);
  await page.getByTestId('sendPoints.send').click();
  await page
    .getByTestId(/^alert\.button\./)
    .last()
    .click();
  await expect(page.getByText('von 1140 Punkten')).toBeVisible();
  await expect(page.getByText('Punkte: 100').filter({ visible: true })).toBeVisible();
  // Read once, without waiting, so it has to follow the two expectations above. If nothing was
  // shared, `find` gives undefined and the last line fails.
  const shared = await page.evaluate(() =>
    globalThis.device?.calls.find(({ service }) => service === 'share'),
  );
  // The name has letters only and thus looks the same in a link whose data is percent-encoded.
  expect(JSON.stringify(shared)).toContain('TransferPointsModal');
});

test('who is asked whether to send points again reads first that they have arrived', async ({
  page,
  backend,
}) => {
  await openPointsForm(page);
  const links = '*/u2u-transfer/';
  // The first sending arrives without an answer, and the failing GET, which has no limit, keeps
  // the app from finding out. It can therefore only report that no answer came.
  await backend.control('faults', [
    { method: 'POST', path: links, lost: true, times: 1 },
    { method: 'GET', path: links, status: 500 },
  ]);
  await page.getByTestId('sendPoints.send').click();
  await press(page, 'Fortfahren');
  await expect(alert(page)).toContainText('Keine Antwort');
  await press(page, 'OK');
  await page.getByTestId('sendPoints.send').click();
  await expect(alert(page)).toContainText('Fortfahren');
  // The empty list lifts the faults while the question is still open. Without a further press the
  // app has to notice that the points have arrived, hence the longer wait.
  await backend.control('faults', []);
  await expect(alert(page)).toContainText('Angekommen', { timeout: 20_000 });
  await press(page, 'OK');
  // Declines the second sending, which the news has made needless.
  await press(page, 'Abbrechen');
});

test('points from a friend arrive once', async ({ page, backend }) => {
  // Builds a link like the one a friend would send. The JSON has to be encoded, as its quotes and
  // braces have no place in a query.
  const open = (transferId = 't-petra-1') => {
    const target = {
      open_type: 'modal_screen',
      screen: 'marivo.loyalty.TransferPointsModal',
      props: { transferId },
    };
    const link = `${backend.url}/l?data=${encodeURIComponent(JSON.stringify(target))}`;
    // The function runs in the browser and sees no variables of the test, so the link is handed
    // over as an argument.
    return page.evaluate((url) => globalThis.device?.link(url), link);
  };
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect(page.getByText('1240 Punkte')).toBeVisible();
  await open();
  await expect(page.getByText('25 Punkte erhalten', { exact: true })).toBeVisible();
  // The next link comes while the first one's result is open.
  await open('t-unknown');
  await expect(page.getByText('Ein unbekannter Fehler ist aufgetreten.')).toBeVisible();
  await press(page, 'Ok');
  // 1240 + 25: the unknown link in between has added nothing.
  await expect(page.getByText('1265 Punkte')).toBeVisible();

  await open();
  await expect(page.getByText('Link wurde bereits benutzt', { exact: true })).toBeVisible();
});

test('the link of a friend brings points to both, once', async ({ page, backend }) => {
  await loginAs(page, 'nora');
  await page.goto('/');
  await expect(page.getByText('Freunde einladen', { exact: true })).toBeVisible();
  await page.getByTestId('tabBarItem.Mehr').click();
  await page.getByTestId('header.account').filter({ visible: true }).click();
  await expect(page.getByTestId('account.button.editProfile')).toBeVisible();
  await page.evaluate(
    (url) => globalThis.device?.link(url),
    `${backend.url}/einladung?invite_code=PETRA1`,
  );
  await expect(page.getByTestId('invite.code')).toHaveValue('PETRA1');
  // The space at the end is on purpose: a code that was pasted with one has to work all the same.
  await page.getByTestId('invite.code').fill('PETRA1 ');
  // Two quick presses may redeem the code only once. The exact "100 Punkte" at the end would not
  // match a doubled amount.
  await page.getByTestId('invite.redeem').dblclick();
  await expect(page.getByTestId('alert.message')).toContainText('100 Treuepunkte');
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByTestId('invite.redeem')).toBeHidden();
  await page.getByTestId('modal.close').click();
  await page.getByTestId('tabBarItem.Tesmar Club').click();
  await expect(page.getByText('100 Punkte', { exact: true })).toBeVisible();
});

test('a deleted account is gone from the phone, too, when the answer is lost', async ({
  page,
  backend,
}) => {
  await openAccount(page);
  // The server deletes the account but its answer is lost. The app still has to forget the member
  // and begin with the intro, as on a new phone.
  await backend.control('faults', [{ path: '/users/delete/', lost: true, times: 1 }]);
  await page.getByTestId('button.cancelAccount').click();
  await press(page, 'Löschen');
  await expect(page.getByText('Überspringen')).toBeVisible();
  await page.getByText('Überspringen').click();
  await expect(page.getByText('Hier einloggen')).toBeVisible();
});

test('the history shows receipts, and goes on below its first ten entries', async ({ page }) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  // The balance itself is the link to the history.
  await page.getByRole('link', { name: /1240 Punkte/ }).click();
  await page.getByText('Einkauf um 12,40 €').click();
  await expect(page.frameLocator('iframe').getByRole('img')).toBeVisible();
  await page.getByTestId('button.header.back').filter({ visible: true }).last().click();
  // Also holds if the entry is not in the document at all, which is what counts before more
  // entries are loaded.
  await expect(page.getByText('Adresse ergänzt')).toBeHidden();
  // Further entries load only as the list is scrolled, so hovering, turning the wheel and looking
  // are repeated together. The short wait of 500 ms lets the next round come soon; without a limit
  // of its own, `toPass` goes on until the test's time is up.
  await expect(async () => {
    // The wheel turns whatever lies under the mouse, so the mouse has to be over the list first.
    await page.getByTestId('activityFeed').hover();
    await page.mouse.wheel(0, 2000);
    await expect(page.getByText('Petra hat deine Einladung angenommen')).toBeVisible({
      timeout: 500,
    });
  }).toPass();
});
