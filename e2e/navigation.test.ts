/*
 * Follows the ways between tabs, folders, stacked screens and modals, and checks that going back
 * ends where the member came from. The tests log in through `loginAs`, mostly start from the tab
 * "Mehr" and open further screens by press, link or push. Screens left behind can stay in the
 * page, so locators are narrowed to what is visible or to the last match. The final two tests look
 * at layout: what scrolls, and how much room the logo has.
 */
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';
import { passDoublePress } from './pauses';

const SCREENS = [
  'So kann ich Punkte sammeln',
  'Gewinnspiel',
  'Instagram',
  'Deine aktuellen Nachrichten',
  'Lob & Tadel an uns',
  'Jobs',
  'Filialfinder',
  'Backschule',
  'Kontakt',
];

test('every tab opens, and the folders lead down and back up again', async ({ page }) => {
  // Collects uncaught errors of the page from before the first load, so that the check at the end
  // covers the start as well.
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.message));
  await loginAs(page, 'anna');
  await page.goto('/');

  const tabs = page.getByTestId(/^tabBarItem\./);
  // A list of texts checks number and order too, so a missing, additional or moved tab fails here.
  await expect(tabs).toHaveText(['News', 'Umfragen', 'Tesmar Club', 'Online Shop', 'Mehr']);
  // "Mehr" comes last because the rest of the test goes on in its folder.
  for (const title of ['News', 'Umfragen', 'Online Shop', 'Tesmar Club', 'Mehr']) {
    await page.getByTestId(`tabBarItem.${title}`).click();
    await expect(page.getByRole('tab', { selected: true })).toHaveText(title);
  }

  const folder = page.getByTestId('screen.subNavigation');
  for (const title of SCREENS) await expect(folder.getByText(title, { exact: true })).toBeVisible();
  await folder.getByText('Backschule').click();
  await folder.getByText('Backschule-Anmeldung').click();
  // The entry disappears once its screen covers the folder. The header's button then leads up one
  // level and Escape the next, so both ways back are tried.
  await expect(folder.getByText('Backschule-Anmeldung')).toBeHidden();
  await page.getByTestId('button.header.back').filter({ visible: true }).click();
  await expect(folder.getByText('Backschule-Anmeldung')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(folder.getByText('Kontakt')).toBeVisible();
  expect(errors).toEqual([]);
});

test('a screen opens above the tabs in a stack of its own and goes back to where it was', async ({
  page,
  backend,
}) => {
  // Puts a button into the header that opens a screen from outside the folder. It is set before
  // the app loads, so the first start already has it.
  await backend.control('settings', {
    patch: {
      extensions: {
        navigation: {
          navigation_bar_right_component: {
            extension: 'marivo.pelnova',
            props: {
              nodeName: 'TextNode',
              text: 'Sprache',
              action: { type: 'navigate', screen: 'trellik.i18n.SelectLanguageScreen' },
            },
          },
        },
      },
    },
  });
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Mehr').click();
  const folder = page.getByTestId('screen.subNavigation').filter({ visible: true });
  await folder.getByText('Backschule').click();
  // The folder underneath may keep a header with the same button; the last one belongs to the
  // screen in front.
  await page.getByText('Sprache').last().click();
  await expect(page.getByText('Deutsch')).toBeVisible();
  await expect(page.getByTestId('tabBarItem.Mehr')).toBeHidden();

  await page.getByTestId('button.header.back').filter({ visible: true }).click();
  // Seeing this entry means that the folder "Backschule" is still open: the tab has kept its place
  // instead of starting over at the top.
  await expect(folder.getByText('Backschule-Anmeldung')).toBeVisible();
});

test('modal screens pile up over the tabs, and the first one closes them', async ({
  page,
  backend,
}) => {
  const openModal = (screen: string) => {
    const data = encodeURIComponent(JSON.stringify({ open_type: 'modal_screen', screen }));
    // The link is built out here and passed in, as code that runs in the page has no access to
    // `backend`.
    return page.evaluate((url) => device?.link(url), `${backend.url}/l?data=${data}`);
  };
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Mehr').click();
  const folder = page.getByTestId('screen.subNavigation');
  await folder.getByText('Backschule').click();

  const close = page.getByTestId('button.header.close');
  await openModal('trellik.i18n.SelectLanguageScreen');
  await expect(page.getByText('Deutsch')).toBeVisible();
  await expect(page.getByTestId('tabBarItem.Mehr')).toBeHidden();
  // The second opening has to count as one of its own and not as the other half of a double press.
  await passDoublePress(page);
  await openModal('trellik.theme.ThemePickerScreen');
  await expect(page.getByText('Tesmar bei Nacht')).toBeVisible();

  // Back takes off the upper modal alone and uncovers the first. Closing that one then leads
  // straight to the folder, still open where it was left.
  await page.getByTestId('button.header.back').filter({ visible: true }).last().click();
  await expect(page.getByText('Deutsch')).toBeVisible();
  await close.click();
  await expect(folder.getByText('Backschule-Anmeldung')).toBeVisible();
  await expect(close).toBeHidden();
});

test('a screen that fills the page scrolls below its header', async ({ page }) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Mehr').click();
  await page.evaluate(() =>
    globalThis.device?.push(
      {
        data: { open_type: 'app_screen', screen: 'marivo.loyalty.AccountScreen' },
        messageId: 'account',
      },
      'tapped',
    ),
  );
  const logout = page.getByTestId('account.logout');
  await expect(logout).not.toBeInViewport();
  // Hovering waits until the header has stopped moving. The wheel acts where the pointer is, so
  // the mouse then goes to the middle of the content.
  await page.getByTestId('button.header.back').last().hover();
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, 3000);
  await expect(logout).toBeInViewport();
  // The header must still be in view after scrolling: the content moves below it, not the whole
  // page.
  await expect(page.getByTestId('button.header.back').last()).toBeInViewport();
});

test('the logo in the header keeps clear of the items beside it', async ({ page, backend }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await loginAs(page, 'anna');
  const logo = page.locator('img[src*="navigation-bar"]').filter({ visible: true });
  // For a picture 320 wide at x = 0, the drawing runs from about 106.7 to 213.3. The outer thirds
  // are empty and may lie under the items beside it.
  const measure = async () => {
    const { x, width } = (await logo.boundingBox())!;
    // The drawing stands in the middle third of its picture.
    return { start: x + width / 3, end: x + (width * 2) / 3, width };
  };
  const points = page.getByTestId('header.button.left');
  const getEndOfPoints = async () => {
    const { x, width } = (await points.boundingBox())!;
    return x + width;
  };

  await backend.control('member/anna', { points: 1 });
  await page.goto('/');
  await expect(points).toHaveText('1');
  // With one digit there is room enough, so the picture spans the full 320 of the screen and the
  // drawing sits in its centre.
  expect(await measure()).toMatchObject({ start: 320 / 3, width: 320 });

  await backend.control('member/anna', { points: 12345678901 });
  await page.reload();
  // Only the last three digits are compared, which stay together however the thousands are
  // separated.
  await expect(points).toContainText('901');
  // The logo may give way a moment after the number appears, so both distances are measured anew
  // until they fit.
  await expect(async () => {
    const { start, end } = await measure();
    expect(start).toBeGreaterThan(await getEndOfPoints());
    expect(end).toBeLessThan((await page.getByTestId('iconNode.user_profile').boundingBox())!.x);
  }).toPass();
});
