/*
 * Browser tests that open pages from the app's menu and check that a page opened before doesn't
 * keep an old text. Each logs in as anna, goes through the tab bar item "Mehr" and follows the
 * visible titles. While the app keeps running, the tests change what the backend answers and then
 * come back to the page, so the new text can only come from a later request.
 */
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';
import { waitForRest } from './menu';

test('a page opens from the menu, and a personal one shows the own version, always the newest', async ({
  page,
  backend,
}) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Mehr').click();
  await page.getByText('So kann ich Punkte sammeln').click();
  await expect(page.getByText('SO KANN ICH PUNKTE SAMMELN').last()).toBeVisible();
  await expect(page.getByText('Vom ersten Kipferl an')).toBeVisible();
  await page.getByText('Teilnahmebedingungen').click();
  await expect(page.frameLocator('iframe').getByText('Das Wichtigste in Kürze')).toBeVisible();

  // A locator is looked up anew at each use, so this one serves both screens here and the letter
  // further down.
  const back = page.getByTestId('button.header.back').filter({ visible: true });
  await back.click();
  await back.click();
  for (const title of ['Schaufenster', 'Rezepte und mehr', 'Seiten', 'Dein Treuebrief']) {
    await page.getByText(title, { exact: true }).filter({ visible: true }).click();
  }
  await expect(page.getByText('Liebe Grüße aus der Backstube, Anna!')).toBeVisible();
  await backend.control('member/anna', { points: 1500 });
  await back.click();
  await page.getByText('Dein Treuebrief').filter({ visible: true }).click();
  await expect(page.getByText('1500 Punkte')).toBeVisible();
});

for (const [entry, type] of [
  ['Über uns', 'trellik.about.About'],
  ['Über unser Brot', 'trellik.page.Page'],
]) {
  test(`"${entry}" shows the newest text when its time has passed behind another screen`, async ({
    page,
    backend,
  }) => {
    await loginAs(page, 'anna');
    await page.goto('/');
    await page.getByTestId('tabBarItem.Mehr').click();
    // The wait begins before the clicks, since a response that arrives earlier would be missed.
    const firstLoad = page.waitForResponse((answer) => answer.url().includes(type));
    for (const title of ['Schaufenster', 'Inhalte', entry]) {
      await page.getByText(title, { exact: true }).filter({ visible: true }).click();
    }
    await firstLoad;
    // The push puts another screen over the page, which is thus left without being closed.
    await page.evaluate((message) => globalThis.device?.push(message, 'tapped'), {
      data: { open_type: 'app_screen', screen: 'marivo.license.LicenseScreen' },
      messageId: 'licences',
    });
    await waitForRest(page);
    const data = [{ type, id: '1', attributes: { info: 'Neu gebacken' } }];
    await backend.control('faults', [{ path: `*/${type}/`, body: { data } }]);
    // Adds 20 * 60_000 = 1,200,000 ms to Date.now, while timers keep their pace. The old function
    // is bound first, as the new one would otherwise call itself without end.
    await page.evaluate(() => {
      const now = Date.now.bind(Date);
      Date.now = () => now() + 20 * 60_000;
    });
    await page.evaluate(() => globalThis.device?.back());
    await expect(page.getByText('Neu gebacken')).toBeVisible();
  });
}
