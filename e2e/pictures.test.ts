/*
 * Checks what happens to pictures that fail, arrive late or meet a new window width. Routes abort
 * or hold back the requests for files, and the tests then wait for the img element that appears
 * once a picture has loaded. After a failure the route is removed, and the app has to ask again by
 * itself, without a reload of the page. The tests about layout compare measured boxes instead.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';
import { waitForRest } from './menu';

const shown = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last();
/** Only pictures that have loaded have such an element. */
const picture = (page: Page, file: string) => page.locator(`img[src*="/files/${file}"]`).first();

/**
 * The keys become the messages of the assertions, so a failure names the picture that stayed away.
 * The values are what follows /files/ in its address.
 */
const EVERYWHERE = {
  'the logo in the header': 'nav/navigation-bar.png',
  'an icon of the tab bar': 'shortcuts/newspaper2.png',
  'the banner': 'banners/kipferl.jpg',
  'the profile photo': 'members/anna.jpg',
  'a reward': 'rewards/1001-s.jpg',
};

// Each entry makes one test: the key completes its title, and the function leaves a state and
// returns to it.
for (const [cause, comeBack] of Object.entries({
  'the app': (page: Page) =>
    page.evaluate(() => {
      globalThis.device?.appState('background');
      globalThis.device?.appState('active');
    }),
  'the internet': (page: Page) =>
    page.evaluate(() => {
      globalThis.device?.set({ online: false });
      globalThis.device?.set({ online: true });
    }),
})) {
  test(`pictures that failed are asked for again when ${cause} is back`, async ({ page }) => {
    // Set before the first load, so that none of these pictures can arrive early.
    await page.route('**/files/**', (route) => route.abort());
    await loginAs(page, 'anna');
    await page.goto('/');
    await expect(page.getByText('Anna Berger').first()).toBeVisible();
    // The requests must have failed before the clock jumps, or their pause would only begin after
    // the jump and still be running.
    await waitForRest(page);
    await page.evaluate(() => window.skipTime(1500)); // dead addresses get a pause
    await page.unroute('**/files/**');
    await comeBack(page);
    for (const [name, file] of Object.entries(EVERYWHERE)) {
      await expect(picture(page, file), name).toBeAttached();
    }
  });
}

test('a text does not move when the picture above it arrives', async ({ page }) => {
  // The executor of a promise runs at once, so release already holds the real resolve function
  // when the route is first called.
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route('**/files/pages/**', async (route) => {
    await isReleased;
    await route.continue();
  });
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Mehr').click();
  await shown(page, 'Jobs').click();
  const getTop = async () => Math.round((await shown(page, 'JOBS').boundingBox())!.y);
  await waitForRest(page);
  // Measured while the picture is still held back; later, the final layout would only be compared
  // with itself.
  const top = await getTop();
  release();
  await expect(picture(page, 'pages/jobs.jpg')).toBeAttached();
  await waitForRest(page);
  expect(await getTop()).toBe(top);
});

test('pictures that failed are asked for again when the member returns to their screen', async ({
  page,
}) => {
  await page.route('**/files/members/**', (route) => route.abort());
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect(page.getByText('Anna Berger').first()).toBeVisible();
  // The profile photo has failed by now, and its pause passes while another tab is open.
  await page.getByTestId('tabBarItem.Mehr').click();
  await waitForRest(page);
  await page.evaluate(() => window.skipTime(1500)); // dead addresses get a pause
  await page.unroute('**/files/members/**');
  await page.getByTestId('tabBarItem.Tesmar Club').click();
  await expect(picture(page, 'members/anna.jpg')).toBeAttached();
});

test('pictures as wide as the phone stay so when it is unfolded', async ({ page }) => {
  const getEdges = async (file: string) => {
    // None for the moment in which it is loaded anew.
    const box = await picture(page, file).boundingBox();
    // Gives the distances to the left and right edge of the window. A box with x = 16 and width =
    // 358 in a window of 390 gives [16, 16], and at 700 the same result needs a width of 668.
    return box && [box.x, page.viewportSize()!.width - box.x - box.width].map(Math.round);
  };
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect(picture(page, 'banners/kipferl.jpg')).toBeAttached();
  const before = await getEdges('banners/kipferl.jpg');
  await page.setViewportSize({ width: 700, height: 844 });
  await expect.poll(() => getEdges('banners/kipferl.jpg')).toEqual(before);
  await shown(page, 'Jause nach Wahl').click();
  await expect(page.getByText('BESCHREIBUNG')).toBeVisible();
  await expect.poll(() => getEdges('rewards/1002.jpg')).toEqual([0, 0]);
  await page.setViewportSize({ width: 390, height: 844 });
  await expect.poll(() => getEdges('rewards/1002.jpg')).toEqual([0, 0]);
});
