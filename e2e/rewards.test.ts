/*
 * Follows rewards, vouchers, sweepstakes and stamps from the press of a button to the points that
 * are left, with the same member logged in before each test. Many tests delay, lose or fail a
 * request through `faults` and then check that points are taken once and that the voucher or code
 * still appears. `orderTwo`, `redeem` and `expectVoucherForTwo` are used in this order: choose two
 * pieces, confirm, read the result. The expected balances count down from 1240 points.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';

async function openReward(page: Page, id: string) {
  await page.getByTestId(`reward.item.${id}`).click();
  await expect(page.getByTestId('reward.details')).toBeVisible();
}

async function openFromMenu(page: Page, ...titles: string[]) {
  await page.getByTestId('tabBarItem.Mehr').click();
  for (const title of titles) {
    await page.getByText(title, { exact: true }).filter({ visible: true }).first().click();
  }
}

/** Answers the question of an alert with its last button. */
const confirm = (page: Page) =>
  page
    .getByTestId(/^alert\.button\./)
    .last()
    .click();

test.beforeEach(async ({ page }) => {
  await loginAs(page, 'anna');
  await page.goto('/');
});

test('a redeemed reward costs its points, and its voucher runs on until it is used', async ({
  page,
  backend,
}) => {
  // The slow answer leaves 1.5 seconds in which the button must be disabled and the press of back
  // falls into the running redemption. The voucher has to come up all the same.
  await backend.control('faults', [{ path: '/clients/*/bounties/redeem/', delay: 1500 }]);
  await openReward(page, '1001');
  await page.getByTestId('reward.action').click();
  // One press raises the quantity from one to two. At 100 points apiece, 1240 points go down to
  // the 1040 expected below.
  await page.getByTestId('quantity.more').click();
  await page.getByTestId('reward.redeem').click();
  await confirm(page);
  await expect(page.getByTestId('reward.redeem')).toBeDisabled();
  await page.evaluate(() => globalThis.device?.back());
  // The pattern accepts 04:50 to 04:59, which proves a voucher that has just started and leaves
  // ten seconds for a slow run.
  await expect(page.getByTestId('voucher.countdown')).toHaveText(/^04:5\d$/);
  await page.getByTestId('voucher.later').click();
  await expect(page.getByText('1040 Punkte')).toBeVisible();

  await page.reload();
  await openReward(page, '1001');
  // The voucher has to outlive the reload: the reward offers to show it instead of offering
  // another redemption.
  await expect(page.getByTestId('reward.action')).toHaveText(/Gutschein anzeigen/);
  await page.getByTestId('reward.action').click();
  await page.getByTestId('voucher.finish').click();
  // Whoever doesn't end it yet can do so later.
  await page.getByTestId('alert.button.0').click();
  await page.getByTestId('voucher.finish').click();
  await confirm(page);
  await openReward(page, '1001');
  await expect(page.getByTestId('reward.action')).not.toHaveText(/Gutschein anzeigen/);
});

test('a redemption follows the points that are spent elsewhere', async ({ page, backend }) => {
  // Changes the balance on the server without the app knowing, then sends the app to the
  // background and back, which is when it is expected to ask for the points again.
  const spend = async (points: number) => {
    await backend.control('member/anna', { points });
    await page.evaluate(() => {
      globalThis.device?.appState('background');
      globalThis.device?.appState('active');
    });
  };
  await orderTwo(page);
  await spend(150);
  // With 150 points only one piece at 100 can be paid, so the chosen two drop to one and 50 points
  // remain. With 60 points not even one is possible, and the button to redeem goes away.
  await expect(page.getByTestId('quantity')).toHaveText('1');
  await expect(page.getByText('Verbleibende Punkte: 50')).toBeVisible();
  await spend(60);
  await expect(page.getByText('60 von 100 Punkten bereits gesammelt').last()).toBeVisible();
  await expect(page.getByTestId('reward.redeem')).toBeHidden();
});

const REDEEM = '/clients/*/bounties/redeem/';

async function orderTwo(page: Page) {
  await openReward(page, '1001');
  await page.getByTestId('reward.action').click();
  await page.getByTestId('quantity.more').click();
}

async function redeem(page: Page) {
  await page.getByTestId('reward.redeem').click();
  await confirm(page);
}

async function expectVoucherForTwo(page: Page) {
  await expect(page.getByTestId('voucher.countdown')).toHaveText(/^04:5\d$/);
  await expect(page.getByText('Anzahl: 2')).toBeVisible();
  await page.getByTestId('voucher.later').click();
  // The balance proves a single charge: 1240 less two pieces at 100 is 1040, while paying twice
  // would leave 840.
  await expect(page.getByText('1040 Punkte')).toBeVisible();
}

test('a reward that is open twice is paid for once, and both screens lead to its voucher', async ({
  page,
}) => {
  await openReward(page, '1001');
  await page.getByTestId('reward.action').click();
  const data = { open_type: 'reward_details', reward_id: '1001' };
  await page.evaluate((data) => globalThis.device?.push({ data }, 'tapped'), data);
  await page.getByTestId('reward.action').last().click();
  // Both copies of the reward now stand at the choices, the one from the push above the other. The
  // redemption is made in the upper copy, hence `last`.
  await expect(page.getByTestId('reward.redeem')).toHaveCount(2);
  await page.getByTestId('reward.redeem').last().click();
  await confirm(page);
  await page.getByTestId('voucher.later').click();
  await page.getByText('Überspringen').click();
  await page.getByTestId('button.header.back').filter({ visible: true }).last().click();
  // This is the lower copy, which took no part in the redemption. It must offer the voucher now,
  // or the member could pay a second time.
  await page.getByTestId('reward.showVoucher').click();
  await page.getByTestId('voucher.finish').click();
  await confirm(page);
  await expect(page.getByText('1140 Punkte')).toBeVisible();
});

test('a redemption whose answer is lost costs its points once and brings its voucher', async ({
  page,
  backend,
}) => {
  await orderTwo(page);
  // The answer to the redemption gets lost, and the next request for the list of rewards fails
  // once. The app can't tell whether the redemption has counted, and has to say that no answer
  // came.
  await backend.control('faults', [
    { path: REDEEM, lost: true },
    { path: '/clients/*/bounties-list/', status: 500, times: 1 },
  ]);
  await redeem(page);
  await expect(page.getByTestId('alert.title')).toHaveText('Keine Antwort');
  await confirm(page);
  // The fault on the redemption has no `times` and still applies, so the member's second try
  // doesn't get a plain answer either. One voucher for two and one charge must come out of both
  // tries.
  await redeem(page);
  await expectVoucherForTwo(page);
});

test('a redemption that the end of the app has cut off brings its voucher at the next start', async ({
  page,
  backend,
}) => {
  await orderTwo(page);
  await backend.control('faults', [{ path: REDEEM, delay: 500 }]);
  // The wait is set up together with the presses, because a request that leaves before anyone
  // waits for it would be missed. The reload then falls into the 500 milliseconds before the
  // answer, so the running app never learns the result.
  await Promise.all([page.waitForRequest(/bounties.redeem/), redeem(page)]);
  await page.reload();
  await expectVoucherForTwo(page);
});

test('an activated reward costs its points and brings its code, also to who has gone back', async ({
  page,
  backend,
}) => {
  await backend.control('faults', [{ path: '/clients/*/bounties/activate/', delay: 1500 }]);
  await openReward(page, '1004');
  await page.getByTestId('reward.action').click();
  await confirm(page);
  // The member leaves during the 1.5 seconds before the answer. The dashboard is checked first, so
  // that the code demonstrably comes up over it.
  await page.evaluate(() => globalThis.device?.back());
  await expect(page.getByTestId('reward.item.1001')).toBeVisible();
  await expect(page.getByText(/BROT-1004/)).toBeVisible();
  await page.getByTestId('promo.close').click();
  await expect(page.getByTestId('reward.item.1001')).toBeVisible();
  // The reward costs 80 points: 1240 less 80 is 1160.
  await expect(page.getByText('1160 Punkte')).toBeVisible();
});

test('on a small phone, the code for the till is in view at once', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  // The app has already been loaded at the usual size before the test, so it starts again at the
  // small one.
  await page.reload();
  await openReward(page, '1003');
  await page.getByTestId('reward.action').click();
  await redeem(page);
  // A ratio of 1 asks for the whole code. One that is cut off at the edge, or has to be scrolled
  // to, fails.
  await expect(page.getByTestId('promo.qrCode')).toBeInViewport({ ratio: 1 });
});

test('a reward of the account is activated once its list has come, and costs its points', async ({
  page,
  backend,
}) => {
  // The dashboard must have its rewards before the fault is set, as only the list behind this
  // reward is meant to fail. Being attached is enough, because the row may lie outside the view.
  await expect(page.getByTestId('reward.item.1007')).toBeAttached();
  await backend.control('faults', [{ path: '/clients/*/bounties/', method: 'GET', status: 500 }]);
  await openReward(page, '1007');
  await expect(page.getByTestId('list.failure')).toBeVisible();
  await backend.control('faults', []);
  await page.getByText('Erneut versuchen').click();
  await page.getByTestId('reward.activate.1007').click();
  await confirm(page);
  await expect(page.getByTestId('reward.activate.1007')).toHaveText(/deaktivieren/i);
  await page.evaluate(() => globalThis.device?.back());
  await expect(page.getByText('1040 Punkte')).toBeVisible();
});

test('a reward is sent to an address, and refused beyond the limit', async ({ page }) => {
  await openReward(page, '1008');
  await page.getByTestId('reward.action').click();
  // Waiting for the filled-in street makes sure that the member's address has arrived before the
  // city is emptied.
  await expect(page.getByTestId('address.street')).toHaveValue('Mühlgasse 12');
  await page.getByTestId('address.city').fill('');
  await expect(page.getByTestId('reward.redeem')).toBeDisabled();
  await page.getByTestId('address.city').fill('Leoben');
  await page.getByTestId('reward.redeem').click();
  await expect(page.getByTestId('alert.title')).toHaveText('GRATULIERE');
  await confirm(page);
  // The app asks how the member likes it.
  await page.getByText('Überspringen').click();

  // The first redemption has used up the limit, so the same steps are refused this time.
  await page.getByTestId('reward.action').click();
  await page.getByTestId('reward.redeem').click();
  await expect(page.getByTestId('alert.message')).toHaveText('Dein Limit an Prämien ist erreicht');
});

test('a reward asks what it has to know, and sends the answers along', async ({
  page,
  backend,
}) => {
  await openReward(page, '1009');
  await page.getByTestId('reward.action').click();
  await page.getByTestId('reward.redeem').click();
  await expect(page.getByTestId('rewardForm.confirm')).toBeDisabled();
  // Back to the choices, not out of them.
  await page.evaluate(() => globalThis.device?.back());
  await page.getByTestId('reward.redeem').click();
  // The arrow in the header has to do the same as the phone's button: the next press of redeem
  // only works if the choices are still open.
  await page.getByTestId('button.header.back').filter({ visible: true }).click();
  await page.getByTestId('reward.redeem').click();
  await page.getByText('Tag*').click();
  await page.getByText('Bestätigen', { exact: true }).last().click();
  await page.getByTestId('formGenerator.wunsch').fill('Hermann');
  await page.getByTestId('rewardForm.confirm').click();
  await expect(page.getByTestId('alert.title')).toHaveText('GRATULIERE');

  const requests = (await backend.control('requests')) as { path: string; body: object }[];
  const redemptions = requests.filter(({ path }) => path.endsWith('/bounties/redeem/'));
  // The list lets exactly one redemption pass, while `objectContaining` leaves the other fields of
  // its body open. The answer to the field `wunsch` travels as `form_data__wunsch`, and the
  // quantity is text here, unlike the number in the redemption with a shop.
  expect(redemptions.map(({ body }) => body)).toEqual([
    expect.objectContaining({ bounty_id: '1009', quantity: '1', form_data__wunsch: 'Hermann' }),
  ]);
});

test('a reward that is handed over in a shop asks for the shop and sends it along', async ({
  page,
  backend,
}) => {
  await openReward(page, '1002');
  await page.getByTestId('reward.action').click();
  await page.getByTestId('reward.redeem').click();
  // Without a shop the app only gives a hint. No request may leave yet, or the list at the end
  // would hold two redemptions instead of one.
  await expect(page.getByTestId('alert.message')).toContainText('Filiale');
  await confirm(page);
  await page.getByTestId('locationPicker.open').click();
  await page.getByText('Filiale Praterstern').click();
  await page.getByText('Belag wählen').click();
  await page.getByText('Beinschinken').last().click();
  await redeem(page);
  await expect(page.getByTestId('voucher.countdown')).toBeVisible();
  await expect(page.getByText('Filiale Praterstern').last()).toBeVisible();

  const requests = (await backend.control('requests')) as { path: string; body: object }[];
  const redemptions = requests.filter(({ path }) => path.endsWith('/bounties/redeem/'));
  // The drink was never touched in this test, so `apfelsaft` shows that a preselected choice is
  // sent along, too.
  expect(redemptions.map(({ body }) => body)).toEqual([
    {
      bounty_id: '1002',
      quantity: 1,
      shop: '211',
      variations: [
        { key: 'belag', value: 'schinken' },
        { key: 'getraenk', value: 'apfelsaft' },
      ],
    },
  ]);
});

test('a redemption that takes its time costs its points once', async ({ page, backend }) => {
  // The app is already running with the former profile, so the reload below is needed for it to
  // start with this one.
  await backend.control('settings', { profile: 'quick-redeem' });
  await backend.control('faults', [{ path: '/clients/*/bounties/redeem/', delay: 1500 }]);
  await page.reload();
  await openReward(page, '1001');
  // With this profile the first press leads straight to the question, without choosing a quantity.
  // The second click must not start another redemption; 1140 points at the end mean that 100 were
  // paid once.
  await page.getByTestId('reward.action').dblclick();
  await confirm(page);
  await expect(page.getByTestId('reward.action')).toBeDisabled();
  await expect(page.getByTestId('alert.title')).toHaveText('Glückwunsch');
  await confirm(page);
  await expect(page.getByText('1140 Punkte')).toBeVisible();
});

test('taking part in a sweepstake costs points only after a question', async ({
  page,
  backend,
}) => {
  await openFromMenu(page, 'Gewinnspiel');
  // The dashboard of the other tab has a row of its own.
  const row = page.getByTestId('reward.item.2001').last();
  await row.click();

  // Servers also explain a refusal in a list.
  const body = { message: ['Heute nicht.', 'Bis bald!'] };
  // With `times: 1` only the first entry is refused, and the second goes through without clearing
  // the faults. The two sentences of the list must reach the member joined by a space.
  await backend.control('faults', [{ path: '*/participate/', status: 400, body, times: 1 }]);
  await page.getByTestId('contest.participate').click();
  await confirm(page);
  await expect(page.getByTestId('alert.message')).toHaveText('Heute nicht. Bis bald!');
  await confirm(page);

  await page.getByTestId('contest.participate').click();
  await expect(page.getByTestId('alert.message')).toContainText('50 Punkte');
  await confirm(page);
  await expect(page.getByTestId('alert.title')).toHaveText('Gratuliere');
  await confirm(page);
  await expect(row).toContainText('Du nimmst teil!');
});

test('an entry whose answer is lost counts, and closes nothing that was opened since', async ({
  page,
  backend,
}) => {
  await openFromMenu(page, 'Gewinnspiel');
  const row = page.getByTestId('reward.item.2001').last();
  await row.click();
  // The second of delay lets the member go back before the entry is settled. The congratulation
  // then comes up over the list of sweepstakes, and closing it must leave that list open, where
  // `row` is read.
  await backend.control('faults', [{ path: '/clients/*/participate/', lost: true, delay: 1000 }]);
  await page.getByTestId('contest.participate').click();
  await confirm(page);
  await page.evaluate(() => globalThis.device?.back());
  await expect(page.getByTestId('alert.title')).toHaveText('Gratuliere');
  await confirm(page);
  await expect(row).toContainText('Du nimmst teil!');
});

test('a scanned coupon puts a stamp on the pass', async ({ page }) => {
  await openFromMenu(page, 'Schaufenster', 'Club', 'Kaffeepass');
  const count = page.getByTestId('stampPass.count');
  // The old count is awaited before the scan, so the step from 7 to 8 can only come from the
  // coupon.
  await expect(count).toContainText('7 Stempel');
  await page.getByTestId('stampPass.scan').click();
  await expect(page.getByText(/^Scanne den QR Code/)).toBeVisible();
  await page.evaluate(() => globalThis.device?.scan('http://localhost/c/at/code/STEMPEL/'));
  await expect(page.getByTestId('alert.title')).toHaveText('Erfolgreich');
  await confirm(page);
  await expect(count).toContainText('8 Stempel');
});

test('codes that could not be loaded are not taken for none', async ({ page, backend }) => {
  const path = '/customer-relationships/promo-bounties/';
  // The fault stays until it is cleared, so it has to be removed before the retry is pressed. An
  // empty list instead of the retry would tell the member that no code was ever redeemed.
  await backend.control('faults', [{ path, status: 500 }]);
  await page.getByText('Gutscheincodes', { exact: true }).click();
  await page.getByRole('tab', { name: 'Eingelöst' }).click();
  const retry = page.getByRole('button', { name: 'Erneut versuchen' });
  await expect(retry).toBeVisible();
  await backend.control('faults', []);
  await retry.click();
  await expect(page.getByText(/^Eingelöst am:/)).toBeVisible();
});
