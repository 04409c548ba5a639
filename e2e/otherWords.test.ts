/*
 * Takes one browser page through a long visit while the backend words its answers differently:
 * start, redemptions, form, transfer, expired session, new login, voucher and new terms. The steps
 * build on each other and can't be reordered: points, session and vouchers carry over, and Anna's
 * logout makes room for Petra. `press` and `expectInFront` deal with screens that lie on top of
 * one another, and `goHome` leaves the two that a redemption opens.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { logIn, loginAs } from './loginAs';

/** Else a press that finds nothing would wait for as long as the whole walk may take. */
test.use({ actionTimeout: 15_000 });

/**
 * Meant to hold through all steps. Setting faults replaces the whole list, so it has to be
 * repeated in each call.
 */
const OTHER_WORDS = { path: '/api/*', otherWords: true };
const REDEEM = '/clients/*/bounties/redeem/';

const press = (page: Page, title: string) =>
  page.getByText(title, { exact: true }).filter({ visible: true }).last().click();

const alert = (page: Page) => page.getByRole('alertdialog');

/** Screens that lie below count as visible. */
const expectInFront = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first().click({ trial: true });

/**
 * The names only count the presses: back from the redemption, then from the reward. The last
 * visible button is that of the screen in front.
 */
async function goHome(page: Page) {
  for (const _screen of ['redemption', 'reward']) {
    await page.getByTestId('button.header.back').filter({ visible: true }).last().click();
  }
}

test('a backend that puts its answers otherwise keeps nobody out, and what has worked is told', async ({
  page,
  backend,
}) => {
  // Triples the time limit, as all steps share that of a single test.
  test.slow();
  await backend.control('faults', [OTHER_WORDS]);
  await loginAs(page, 'anna');

  await test.step('the first start and a later one', async () => {
    await page.goto('/');
    await expectInFront(page, '1240 Punkte');
    await page.reload();
    await expectInFront(page, '1240 Punkte');
  });

  // Ends with the confirming button and awaits no result, since the callers expect different ones.
  const redeem = async (id: string) => {
    await page.getByTestId(`reward.item.${id}`).click();
    await page.getByTestId('reward.action').click();
    await page.getByTestId('reward.redeem').click();
    await page.getByTestId('alert.button.1').click();
  };

  await test.step('redemptions that are carried out, but not answered so', async () => {
    await backend.control('faults', [{ path: REDEEM, lost: true }, OTHER_WORDS]);
    await redeem('1001');
    await expect(alert(page)).toContainText('Keine Antwort');
    await press(page, 'OK');
    await backend.control('faults', [OTHER_WORDS]);
    await goHome(page);

    await page.route(`**${REDEEM}`, async (route) => {
      // Lets the backend carry out the redemption and throws its answer away; the page gets a 500
      // instead. Without the header, a page of another origin couldn't read that status and would
      // see a failed connection.
      await route.fetch();
      await route.fulfill({ status: 500, headers: { 'Access-Control-Allow-Origin': '*' } });
    });
    await redeem('1018');
    await expect(alert(page)).toContainText('Keine Antwort');
    await press(page, 'OK');
    // From here on requests reach the backend again, so the next press meets a redemption that has
    // already been carried out.
    await page.unroute(`**${REDEEM}`);
    // Another press doesn't pay again.
    await page.getByTestId('reward.redeem').click();
    await page.getByTestId('alert.button.1').click();
    await expect(alert(page)).toContainText('Keine Antwort');
    await press(page, 'OK');
    await goHome(page);
  });

  await test.step('a redemption', async () => {
    await redeem('1019');
    await page.getByTestId('voucher.later').click();
    await press(page, 'Überspringen');
    // The balance is 270 below the 1240 of the start, for all that has been redeemed so far.
    // Paying twice for 1018 would push it lower.
    await expectInFront(page, '970 Punkte');
  });

  await test.step('a form', async () => {
    await page.getByTestId('tabBarItem.Mehr').click();
    await press(page, 'Lob & Tadel an uns');
    await page.getByTestId('input.text').fill('Das Brot war großartig!');
    await page.getByTestId('button.submit').click();
    await expect(alert(page)).toContainText('erfolgreich gesendet');
    await press(page, 'OK');
  });

  await test.step('points from a friend', async () => {
    const target = {
      open_type: 'modal_screen',
      screen: 'marivo.loyalty.TransferPointsModal',
      props: { transferId: 't-petra-1' },
    };
    const link = `${backend.url}/l?data=${encodeURIComponent(JSON.stringify(target))}`;
    await page.evaluate((url) => globalThis.device?.link(url), link);
    await expect(page.getByText('25 Punkte erhalten', { exact: true })).toBeVisible();
    await press(page, 'Weiter');
  });

  await test.step('the end of the session', async () => {
    // Logs out behind the page's back with the token that `loginAs` has stored. The app learns of
    // it at the reload, when the server turns that token down.
    await fetch(`${backend.url}/api/v1/users/logout/`, {
      method: 'POST',
      headers: { Authorization: 'Token demo-anna' },
    });
    await page.reload();
    await expect(alert(page)).toContainText('Sitzung abgelaufen');
    // Pressing OK loads the page anew. The wait has to begin before the press, or the event could
    // pass unnoticed.
    await Promise.all([page.waitForEvent('load'), press(page, 'OK')]);
  });

  await test.step('the login of a member whose data is incomplete', async () => {
    // Makes the gender compulsory while Petra's is empty, so her login has to stop and ask for it.
    // The reload below fetches the changed settings.
    const patch = { extensions: { auth: { attributes: { gender: { required: true } } } } };
    await backend.control('settings', { patch });
    // The plain record has it as a number.
    await backend.control('member/petra', { id: '56', gender: '' });
    // `loginAs` gives its session once per tab, so this load starts as a guest and not as Anna
    // again.
    await page.reload();
    await press(page, 'Überspringen');
    await logIn(page, 'petra');
    await press(page, 'Geschlecht auswählen *');
    await press(page, 'Weiblich');
    await page.getByTestId('button.next').click();
    await expectInFront(page, /^Petra /);
  });

  await test.step('a voucher, also at the next start', async () => {
    await redeem('1001');
    await page.getByTestId('voucher.later').click();
    await press(page, 'Überspringen');
    // After the reload the app can know of the voucher only from what was stored or what the
    // backend says; the reward must offer to show it, not to redeem again.
    await page.reload();
    await page.getByTestId('reward.item.1001').click();
    await expect(page.getByTestId('reward.action')).toHaveText(/Gutschein anzeigen/);
  });

  await test.step('new terms', async () => {
    // Sets the accepted version back, so the next start has to ask for consent before it lets her
    // in. She stays logged in meanwhile, and no password is needed.
    await backend.control('member/petra', { accepted_tos_version: 1 });
    await page.reload();
    await page.getByTestId('auth.tos.checkbox').click();
    await page.getByTestId('button.next').click();
    await expectInFront(page, /^Petra /);
  });
});
