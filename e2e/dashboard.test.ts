/*
 * Checks the dashboard's points, rewards and banner, above all when answers are slow, fail or
 * change while the member is away. Most tests shape the backend with backend.control, before the
 * login for the first load or after it for a later one. A return to the app is played by sending
 * 'background' and then 'active'.
 */
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';

test('a coupon code is redeemed once, congratulates and shows the new points', async ({
  page,
  backend,
}) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect(page.getByText('1240 Punkte')).toBeVisible();

  // The delay keeps the first request under way while the second click of the double click
  // arrives. Without it the request might be over before the button is hit again.
  await backend.control('faults', [{ method: 'POST', path: '/clients/*/redeem/', delay: 800 }]);
  // The blank at the end is intended: the code must be accepted with it.
  await page.getByTestId('loyalty.input.couponCode').fill('BROT10 ');
  await page.getByTestId('loyalty.input.redeemButton').dblclick();
  await expect(page.getByText('Du hast 10 Punkte erhalten')).toBeVisible();
  await expect(page.getByTestId('alert')).toBeHidden();
  await page.getByTestId('congrats.next').click();

  await expect(page.getByText('1250 Punkte')).toBeVisible();
  await expect(page.getByTestId('loyalty.input.couponCode')).toHaveValue('');
  const requests = (await backend.control('requests')) as { path: string }[];
  // Together with the step from 1240 to 1250 points this shows that two clicks redeemed the code
  // once.
  expect(requests.filter(({ path }) => path.includes('/redeem/'))).toHaveLength(1);
});

test('points that change while the member is away show on the return, which keeps the place', async ({
  page,
  backend,
}) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect(page.getByText('1240 Punkte')).toBeVisible();
  const reward = page.getByText('Brotsackerl aus Leinen');
  await reward.scrollIntoViewIfNeeded();
  // A balance of 1 also tries the singular, 'Punkt' instead of 'Punkte'.
  await backend.control('member/anna', { points: 1 });
  await page.evaluate(() => {
    globalThis.device?.appState('background');
    globalThis.device?.appState('active');
  });
  await expect(page.getByText('1 Punkt', { exact: true })).toBeVisible();
  await expect(reward).toBeInViewport();
});

test('of very many rewards the dashboard draws those near the member', async ({
  page,
  backend,
}) => {
  // The full stop closes the number: a search for 'Semmel 15' would also find 'Semmel 150', while
  // 'Semmel 150.' fits one reward only.
  const in_shop = Array.from({ length: 600 }, (_, id) => ({ id, name: `Semmel ${id}.` }));
  const body = { in_shop, contest: [] };
  await backend.control('faults', [{ path: '/clients/*/bounties-list/', body }]);
  await loginAs(page, 'anna');
  await page.goto('/');
  const rewards = page.getByTestId(/^reward\.item\./);
  await expect(rewards.first()).toBeVisible();
  expect(await rewards.count()).toBeLessThan(100);

  await expect(async () => {
    // The last reward drawn so far moves on with each round, as scrolling to it makes the
    // dashboard draw more.
    await rewards.last().scrollIntoViewIfNeeded();
    await expect(page.getByText('Semmel 150.')).toBeAttached({ timeout: 300 });
  }).toPass();
  expect(await rewards.count()).toBeLessThan(400);
});

test('points per shop follow on the return, too, and nothing hides the dashboard meanwhile', async ({
  page,
  backend,
}) => {
  await backend.control('settings', { profile: 'shop-points' });
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect(page.getByText('134 Punkte')).toBeVisible();
  const shop = { value: 1, title: 'Filiale Hauptplatz' };
  await backend.control('member/anna', { shops: [{ id: '1', shop, points: 500 }] });
  // Set after the first load, so only the requests of the return are slow.
  await backend.control('faults', [{ method: 'GET', path: '*', delay: 1500 }]);
  await page.evaluate(() => {
    globalThis.device?.appState('background');
    globalThis.device?.appState('active');
  });
  // The click has 1000 ms while each GET takes at least 1500, so it succeeds only if nothing
  // covers the dashboard during the refresh.
  await page.getByTestId('loyalty.input.couponCode').click({ timeout: 1000 });
  await expect(page.getByText('500 Punkte')).toBeVisible();
});

test('the header shows no points while the balance is not known', async ({ page, backend }) => {
  await backend.control('faults', [{ path: '/customer-relationships/client/*', status: 500 }]);
  await loginAs(page, 'anna');
  await page.goto('/');
  const retry = page.getByText('Erneut versuchen').filter({ visible: true });
  await expect(retry).toBeVisible();
  const points = page.getByTestId('header.button.left').getByText(/^\d/);
  await expect(points).toHaveCount(0);

  // An empty list takes the place of the earlier faults, so the retry gets a real answer.
  await backend.control('faults', []);
  await retry.click();
  // The unescaped dot accepts any single character as the thousands separator.
  await expect(points).toHaveText(/^1.240$/);
});

test('points and rewards show without a slow banner, which waits for the next visit', async ({
  page,
  backend,
}) => {
  await backend.control('faults', [{ path: '/clients/*/app-banner/*', delay: 5000 }]);
  await loginAs(page, 'anna');
  // Begins to listen before the page loads and is awaited further down, so the response can't slip
  // by.
  const banner = page.waitForResponse(/app-banner/);
  await page.goto('/');
  const picture = page.locator('img[src*="banners/"]').first();
  // The limit lies just below the banner's delay of 5000 ms, so the points can't have waited for
  // it.
  await expect(page.getByText('1240 Punkte')).toBeVisible({ timeout: 4900 });
  await banner;
  // Gives the app time to draw the banner that has just arrived; only then does its absence mean
  // something.
  await page.waitForTimeout(300);
  await expect(picture).not.toBeAttached();
  await page.getByTestId('tabBarItem.News').click();
  await page.getByTestId('tabBarItem.Tesmar Club').click();
  await expect(picture).toBeAttached();
});
