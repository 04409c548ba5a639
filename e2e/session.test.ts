/*
 * Walks through the life of a session: guest, login, logout, expiry, an app closed by its profile,
 * and starts without a network or with a failing server. A start state is set before the page
 * loads, through `loginAs`, a backend profile or an init script that writes the `device` entry of
 * `sessionStorage`. After that, `globalThis.device` steers the phone, and `faults` and `settings`
 * steer the server. Where a press makes the app load again, the wait for `load` begins before or
 * together with it.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { logIn, loginAs } from './loginAs';

const tab = (page: Page, name: string) => page.getByTestId(`tabBarItem.${name}`);
const press = (page: Page, title: string) =>
  page.getByText(title, { exact: true }).filter({ visible: true }).click();

const LOGIN = 'Hier einloggen';
const alert = (page: Page) => page.getByRole('alertdialog');

test('a guest is asked for the login, sees what was asked for, and stays logged in', async ({
  page,
}) => {
  await page.goto('/');
  await press(page, 'Überspringen');
  const points = page.getByText('0', { exact: true });
  await expect(points.filter({ visible: true })).toBeVisible();
  await tab(page, 'Umfragen').click();
  // `logIn` is used on the login that the running app shows, whereas `loginAs` is called before
  // the page is loaded. Afterwards the surveys must open without another press on the tab.
  await logIn(page, 'anna');
  await expect(page.getByText('Unser Winterbrot')).toBeVisible();

  await page.reload();
  await expect(page.getByText('Anna Berger')).toBeVisible();
});

test('a guest who logs in at a sweepstake may enter it', async ({ page }) => {
  await page.goto('/');
  await press(page, 'Überspringen');
  await tab(page, 'Mehr').click();
  await press(page, 'Gewinnspiel');
  await press(page, 'Ein Jahr lang frisches Brot');
  await logIn(page, 'anna');
  // With `trial`, Playwright waits until the button can be pressed but doesn't press it, so nobody
  // is entered.
  await page.getByTestId('contest.participate').click({ trial: true });
});

test('after a logout nothing of the member is left for the next one', async ({ page }) => {
  // Turns the whole `localStorage` into one string, so that a trace of the member is found under
  // whatever key it lies.
  const readStored = () => page.evaluate(() => JSON.stringify({ ...localStorage }));
  const anna = /Anna|Berger|anna@|demo-anna/;
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect(page.getByText('Anna Berger')).toBeVisible();

  const openReward = () => page.getByTestId('reward.item.1001').click();
  const rewardAction = page.getByTestId('reward.action');
  // The redemption leaves a running voucher behind, which the logout has to clear as well: for the
  // next member the same reward must offer `Einlösen` again.
  await openReward();
  await rewardAction.click();
  await page.getByTestId('reward.redeem').click();
  await page.getByTestId('alert.button.1').click();
  await page.getByTestId('voucher.later').click();
  await press(page, 'Überspringen');

  await tab(page, 'Mehr').click();
  await press(page, 'Schaufenster');
  await press(page, 'App');
  // What is due to be saved would come back after the purge.
  await expect.poll(readStored).toMatch(anna);
  // The wait starts along with the press, since a load that is over before anyone listens would be
  // waited for in vain.
  await Promise.all([page.waitForEvent('load'), press(page, 'Abmelden')]);

  await press(page, 'Überspringen');
  await logIn(page, 'petra');
  await expect(page.getByText(/^Petra /)).toBeVisible();
  await openReward();
  await expect(rewardAction).toHaveText(/Einlösen/);
  await tab(page, 'Mehr').click();
  await expect(page.getByText(anna)).toHaveCount(0);
  expect(await readStored()).not.toMatch(anna);
});

test('a session that has ended leads to the login', async ({ page }) => {
  await loginAs(page, 'expired');
  await page.goto('/');
  await expect(alert(page)).toContainText('Sitzung abgelaufen');
  await Promise.all([page.waitForEvent('load'), press(page, 'OK')]);
  await expect(page.getByText(LOGIN)).toBeVisible();
  // The app must not meet the old session again after loading, or the alert would come up over the
  // login.
  await expect(alert(page)).toHaveCount(0);
});

test('a session that ends while the app runs leads to the login, too', async ({
  page,
  backend,
}) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect(page.getByText(/^Anna /)).toBeVisible();
  // Both entries match the check of the session. The first one answers it properly with `valid:
  // false`, while other requests get a plain 401.
  await backend.control('faults', [
    { path: '/users/validate-session/', body: { valid: false } },
    { path: '/*', status: 401 },
  ]);
  await tab(page, 'Umfragen').click();
  await expect(alert(page)).toContainText('Sitzung abgelaufen');
  await Promise.all([page.waitForEvent('load'), press(page, 'OK')]);
  await expect(page.getByText(LOGIN)).toBeVisible();
  const requests = (await backend.control('requests')) as { path: string; status: number }[];
  // This is the index of the first 401, so checks made during the start aren't counted. However
  // many requests are refused after it, they may cause only one check.
  const last = requests.findIndex(({ status }) => status === 401);
  const asked = requests.slice(last).filter(({ path }) => path.endsWith('/validate-session/'));
  expect(asked).toHaveLength(1);
});

test('who saves the profile after the session has ended hears of that alone', async ({
  page,
  backend,
}) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await tab(page, 'Tesmar Club').click();
  await page.getByTestId('iconNode.user_profile').click();
  await page.getByTestId('iconNode.edit_profile').click();
  await page.getByLabel('Vorname').fill('Annika');
  // The check takes 300 milliseconds, so the save has been refused before the app knows that the
  // session is over. Even then no alert about the save itself may appear.
  await backend.control('faults', [
    { path: '/users/validate-session/', body: { valid: false }, delay: 300 },
    { path: '/*', status: 401 },
  ]);
  await page.getByTestId('profile.save').click();
  await expect(alert(page)).toContainText('Sitzung abgelaufen');
  // Listening starts before the press, but the load is awaited only after the alert check. This
  // way the check doesn't wait for the new start, which would clear a second alert anyway.
  const next = page.waitForEvent('load');
  await press(page, 'OK');
  await expect(alert(page)).toHaveCount(0);
  await next;
  await expect(page.getByText(LOGIN)).toBeVisible();
});

for (const [profile, title] of [
  ['maintenance', 'Wartungsmodus'],
  ['outdated', 'Es steht ein neues App Update zur Verfügung'],
]) {
  test(`the profile "${profile}" closes the app`, async ({ page, backend }) => {
    await backend.control('settings', { profile });
    await loginAs(page, 'anna');
    await page.goto('/');
    await expect(page.getByText(title, { exact: true })).toBeVisible();
    // A quicker press would be over before the app opens the screen again.
    await page.waitForTimeout(500);
    await page.evaluate(() => (globalThis as any).device.back());
    await expect(page.getByText(title, { exact: true })).toBeVisible();
    await expect(tab(page, 'Mehr')).toBeHidden();
  });
}

test('the app opens when the member comes back after the maintenance, and not before', async ({
  page,
  backend,
}) => {
  const closed = page.getByText('Wartungsmodus', { exact: true });
  const comeBack = () =>
    page.evaluate(() => {
      globalThis.device?.appState('background');
      globalThis.device?.appState('active');
    });
  const countLoads = async () => {
    const requests = (await backend.control('requests')) as { path: string }[];
    return requests.filter(({ path }) => path.endsWith('/extensions/')).length;
  };
  await backend.control('settings', { profile: 'maintenance' });
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect(closed).toBeVisible();
  const loads = await countLoads();
  await comeBack();
  // A higher count proves that the app has asked for its settings again. Without this wait, the
  // next check would pass simply because nothing had happened yet.
  await expect.poll(countLoads).toBeGreaterThan(loads);
  await expect(closed).toBeVisible();

  await backend.control('settings', { profile: 'demo' });
  await comeBack();
  await expect(closed).toBeHidden();
  // The dot matches any character, so the test doesn't depend on the sign that separates the
  // thousands.
  await expect(page.getByText(/^1.240$/).first()).toBeVisible();
  // What begins during a run waits for the next start.
  await backend.control('settings', { profile: 'maintenance' });
  await comeBack();
  await tab(page, 'Mehr').click();
  await expect(closed).toBeHidden();
});

test('the country is asked for once', async ({ page, backend }) => {
  await backend.control('settings', { profile: 'country-setup' });
  await page.goto('/');
  await press(page, 'Österreich');
  await press(page, 'Bestätigen');
  await press(page, 'Überspringen');
  await page.reload();
  await expect(page.getByText(LOGIN)).toBeVisible();
  const requests = (await backend.control('requests')) as {
    path: string;
    headers: Record<string, string>;
  }[];
  // The last such request belongs to the second start, so the header proves that the country was
  // kept over the reload and not just used once.
  const settings = requests.findLast(({ path }) => path.endsWith('/extensions/'));
  expect(settings?.headers['pelnova-country-code']).toBe('AT');
});

test('an app that started without a network goes on with it: to the questions, then to the push', async ({
  page,
}) => {
  await loginAs(page, 'bernd');
  // The script runs before the app's own code and extends the `device` entry instead of replacing
  // it. The entry must exist by then, as `JSON.parse` throws on `undefined`.
  await page.addInitScript(() => {
    const initialPush = { data: { open_type: 'reward_details', reward_id: '1001' } };
    const device = { ...JSON.parse(sessionStorage.device), online: false, initialPush };
    sessionStorage.device = JSON.stringify(device);
  });
  await page.goto('/');
  await expect(page.getByText('Internetverbindung benötigt')).toBeVisible();
  await page.evaluate(() => globalThis.device?.set({ online: true }));
  // The push has been waiting since the start. Its reward may open only after the question to this
  // member has been passed.
  await page.getByTestId('button.next').click();
  await expect(page.getByText('Buttrig, blättrig').first()).toBeVisible();
});

test('a guest who has started without a network is welcomed when it comes', async ({
  page,
  backend,
}) => {
  await page.addInitScript(() => {
    sessionStorage.device = JSON.stringify({ ...JSON.parse(sessionStorage.device), online: false });
  });
  await page.goto('/');
  await expect(
    page.getByText('Internetverbindung benötigt').filter({ visible: true }),
  ).toBeVisible();
  // These settings hold the slides; the login screen needs others, too.
  await backend.control('faults', [{ path: '/clients/*/extensions/', delay: 500 }]);
  await page.evaluate(() => globalThis.device?.set({ online: true }));
  await press(page, 'Überspringen');
  await expect(page.getByText(LOGIN)).toBeVisible();
});

test('an app that is closed stays so for a guest who comes back together with the network', async ({
  page,
  backend,
}) => {
  await backend.control('settings', { profile: 'maintenance' });
  await page.addInitScript(() => {
    sessionStorage.device = JSON.stringify({ ...JSON.parse(sessionStorage.device), online: false });
  });
  await page.goto('/');
  await expect(
    page.getByText('Internetverbindung benötigt').filter({ visible: true }),
  ).toBeVisible();
  await backend.control('faults', [{ path: '/clients/*/extensions/', delay: 500 }]);
  await page.evaluate(() => {
    // The network returns while the app is in the background, so the app learns of both changes
    // almost at once. With the settings held back for 500 milliseconds, it is online before it can
    // know about the maintenance.
    globalThis.device?.appState('background');
    globalThis.device?.set({ online: true });
    globalThis.device?.appState('active');
  });
  await expect(page.getByText('Wartungsmodus', { exact: true })).toBeVisible();
});

test('a server that fails at the first start only puts the welcome off', async ({
  page,
  backend,
}) => {
  await backend.control('faults', [{ path: '*', status: 502, raw: '<h1>Bad gateway</h1>' }]);
  await page.goto('/');
  await expect(page.getByTestId('screen.login')).toBeVisible();
  // Gives the failed start time to do what it must not do: count the welcome as seen. The reload
  // would then skip the slides, and the last press would find nothing.
  await page.waitForTimeout(1000);
  await backend.control('faults', []);
  await page.reload();
  await press(page, 'Überspringen');
});

test('a server that is too slow lets a member into the app offline, until it answers', async ({
  page,
  backend,
}) => {
  await loginAs(page, 'anna');
  await page.addInitScript(() => {
    // An iPhone waits for thirteen seconds.
    sessionStorage.setItem('device', JSON.stringify({ os: 'ios' }));
  });
  // Eighteen seconds are longer than the app waits, but the tab bar has to be there within twenty,
  // so it must appear because the app gave up waiting.
  await backend.control('faults', [{ path: '*', delay: 18_000 }]);
  await page.goto('/');
  await expect(tab(page, 'Mehr')).toBeVisible({ timeout: 20_000 });
  await expect(page.getByText('Internetverbindung benötigt')).toBeVisible();
  await backend.control('faults', []);
  // Nothing is pressed or reloaded here: the app has to fetch the member's data by itself once the
  // server answers.
  await expect(page.getByText('Anna Berger')).toBeVisible();
});

test('a server that fails keeps a member out only until it works again', async ({
  page,
  backend,
}) => {
  await loginAs(page, 'anna');
  await backend.control('faults', [{ path: '*', status: 502, raw: '<h1>Bad gateway</h1>' }]);
  await page.goto('/');
  await expect(tab(page, 'Mehr')).toBeVisible();
  await expect(page.getByText('Bad gateway')).toHaveCount(0);
  await expect(page.getByText('Erneut versuchen').filter({ visible: true })).toBeVisible();
  await backend.control('faults', []);
  // The retry button is left alone on purpose of the check, and the long timeout leaves room for
  // the app to try again by itself.
  await expect(page.getByText('Anna Berger')).toBeVisible({ timeout: 30_000 });
});

test('a reward at a shop asks a guest for the login, and the way back leads to the shop', async ({
  page,
}) => {
  await page.goto('/');
  await press(page, 'Überspringen');
  await tab(page, 'Mehr').click();
  await press(page, 'Filialfinder');
  await press(page, 'FILIALE HAUPTPLATZ');
  await press(page, 'Hauptplatz-Brezel');
  await logIn(page, 'anna');
  await page.getByText('Ausreichend Punkte bereits gesammelt').click({ trial: true });
  await page.getByTestId('button.header.back').filter({ visible: true }).last().click();
  // The login in between must not cost the member the way back: it leads to the shop in this tab,
  // not to the dashboard.
  await expect(tab(page, 'Mehr')).toHaveAttribute('aria-selected', 'true');
  await page.getByText('FILIALE HAUPTPLATZ').last().click({ trial: true });
});
