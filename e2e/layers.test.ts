/*
 * Opens something over the app, such as a form, a photo or a map, then lets a push or a link
 * arrive and checks what ends up on top and what survives. Each entry of layers gets a test of its
 * own, in which it is opened once and then covered by the same message in every one of the ways.
 * Further tests cover layers that have to close, and presses in quick succession.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';
import { keepPressShields, passDoublePress } from './pauses';

/**
 * Of several visible matches the last in the document is taken, since a click on more than one
 * fails.
 */
const press = (page: Page, title: string) =>
  page.getByText(title, { exact: true }).filter({ visible: true }).last().click();

/**
 * Presses the titles one after the other, each a level deeper in the menu; without titles it stops
 * at the tab.
 */
async function openMenu(page: Page, ...titles: string[]) {
  await page.getByTestId('tabBarItem.Mehr').click();
  for (const title of titles) await press(page, title);
}

interface Layer {
  profile?: string;
  open: (page: Page) => Promise<unknown>;
  /** What can be seen in it, to be found again as it was. */
  shows: (page: Page) => ReturnType<Page['locator']>;
  /**
   * Set where shows gives an input field: its content must outlive what opens above it. Without it
   * just the visibility is checked.
   */
  value?: string;
}

/**
 * Each open starts from the freshly loaded app and must end with shows visible. The key becomes
 * part of the test's title.
 */
const layers: Record<string, Layer> = {
  'half-edited profile': {
    async open(page) {
      await page.getByTestId('tabBarItem.News').click();
      await page.getByTestId('header.account').filter({ visible: true }).click();
      await page.getByTestId('account.button.editProfile').click();
      await page.getByLabel('Vorname').fill('Annika');
    },
    shows: (page) => page.getByLabel('Vorname'),
    value: 'Annika',
  },
  'half-edited profile of the account screen': {
    async open(page) {
      await page.getByTestId('tabBarItem.Tesmar Club').click();
      await page.getByTestId('iconNode.user_profile').filter({ visible: true }).click();
      await page.getByTestId('iconNode.edit_profile').filter({ visible: true }).click();
      await page.getByLabel('Vorname').fill('Annika');
    },
    shows: (page) => page.getByLabel('Vorname'),
    value: 'Annika',
  },
  'photo over the whole screen': {
    async open(page) {
      await openMenu(page, 'Schaufenster', 'Inhalte', 'Fotos');
      await page
        .getByText(/Unser Mehl/i)
        .filter({ visible: true })
        .first()
        .click();
    },
    shows: (page) => page.getByText(/^\d+ \/ \d+$/).filter({ visible: true }),
  },
  'map in the header': {
    profile: 'map-button',
    async open(page) {
      await openMenu(page);
      await page.getByTestId('header.map').click();
      await page.getByTestId('locations.searchBox').click();
      await page.getByTestId('locations.searchBox').fill('Naschmarkt');
      // A single hit shows that the search has taken effect before anything opens above it.
      await expect(page.getByTestId(/^locations\.listItem/)).toHaveCount(1);
    },
    shows: (page) => page.getByTestId('locations.searchBox'),
    value: 'Naschmarkt',
  },
  'filter of a reward list': {
    async open(page) {
      await openMenu(page, 'Schaufenster', 'Club', 'Vitrine');
      await page.getByTestId('subnavigation.item.Prämien').click();
      await press(page, 'Filter');
      await press(page, 'Kaffee');
    },
    shows: (page) => page.getByText('Filter anwenden', { exact: true }),
  },
  'list of choices with a form below': {
    async open(page) {
      await openMenu(page, 'Backschule', 'Backschule-Anmeldung', 'Kurs wählen');
    },
    shows: (page) => page.getByText('Plunder und Kipferl', { exact: true }),
  },
};

const data = { open_type: 'message_details', server_message_id: 'm-1' };
/**
 * Three ways to the same message: a push that was already tapped, a push that the open app first
 * announces in a dialog, and a link with the data as JSON in its address.
 */
const ways = {
  push: (page: Page) =>
    page.evaluate((message) => globalThis.device?.push(message, 'tapped'), {
      data,
      messageId: '1',
    }),
  async answer(page: Page) {
    const notification = { title: 'Frische Krapfen' };
    await page.evaluate((message) => globalThis.device?.push(message), {
      notification,
      data,
      messageId: '2',
    });
    await page.getByRole('alertdialog').getByRole('button', { name: 'Anzeigen' }).click();
  },
  link: (page: Page, backendUrl: string) =>
    page.evaluate(
      (url) => globalThis.device?.link(url),
      `${backendUrl}/l?data=${encodeURIComponent(JSON.stringify(data))}`,
    ),
};
const back = (page: Page) => page.evaluate(() => globalThis.device?.back());

for (const [name, { profile, open, shows, value }] of Object.entries(layers)) {
  test(`${name}: what opens lies above it, and it comes back as it was`, async ({
    page,
    backend,
  }) => {
    // The profile is set before the app loads, so that it starts with it.
    if (profile) await backend.control('settings', { profile });
    await loginAs(page, 'anna');
    await page.goto('/');
    await open(page);
    const target = page.getByTestId('screen.MessageDetail');
    for (const send of Object.values(ways)) {
      await expect(shows(page)).toBeVisible();
      await send(page, backend.url);
      await expect(target).toBeVisible();
      await expect(shows(page)).toBeHidden();
      // Playwright's click fails when something else would receive it, so this proves that the
      // layer does not cover the message.
      await target.getByText('Das Kürbiskernbrot').click();
      await back(page);
      await expect(target).toBeHidden();
      if (value) await expect(shows(page)).toHaveValue(value);
      await passDoublePress(page);
    }
    // Again a real click: nothing may be left lying over the layer after three rounds.
    await shows(page).click();
  });
}

/**
 * The list of ids is JSON within a string, not an array.
 */
const toPolls = { data: { shortcut_ids: '["5e5f58ffaa3aedec6b3679cc"]' }, messageId: '3' };

test('a push to the open tab closes what lies over it', async ({ page }) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Umfragen').click();
  await page.getByTestId('header.account').filter({ visible: true }).click();
  await page.getByTestId('account.button.editProfile').click();
  const form = page.getByLabel('Vorname');
  await expect(form).toBeVisible();
  // Nothing opens, so nothing closes.
  const unknown = { data: { open_type: 'event_details', event_id: '1' }, messageId: '4' };
  await page.evaluate((message) => globalThis.device?.push(message, 'tapped'), unknown);
  // The form is visible at once, so the check below would pass immediately and miss a late closing
  // without this pause.
  await page.waitForTimeout(1000);
  await expect(form).toBeVisible();
  await page.evaluate((message) => globalThis.device?.push(message, 'tapped'), toPolls);
  await expect(form).toBeHidden();
  await expect(page.getByText('Unser Winterbrot')).toBeVisible();
});

test('a running voucher asks once before pushes close it', async ({ page }) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  for (const testId of ['reward.item.1001', 'reward.action', 'reward.redeem'])
    await page.getByTestId(testId).click();
  await page.getByTestId('alert.button.1').click();
  const voucher = page.getByTestId('voucher.countdown');
  await expect(voucher).toBeVisible();
  await ways.push(page);
  await expect(page.getByRole('alertdialog')).toContainText('Gutschein eingelöst?');
  await expect(voucher).toBeVisible();
  await passDoublePress(page);
  // The second push comes while the question about the first is still open. One answer must do for
  // both, and the later message ends on top.
  const second = { data: { ...data, server_message_id: 'm-2' }, messageId: '5' };
  await page.evaluate((message) => globalThis.device?.push(message, 'tapped'), second);
  await page.waitForTimeout(1000);
  await page.getByTestId('alert.button.1').click();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await expect(voucher).toBeHidden();
  await expect(page.getByTestId('screen.MessageDetail').last()).toContainText('Ein Kipferl');
});

test('a double press on the pencil of the profile opens the form', async ({ page }) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.News').click();
  await page.getByTestId('header.account').filter({ visible: true }).click();
  // The pencil is a toggle, as the single press further down shows by closing the form. A double
  // press counted twice would open the form and close it again.
  await page.getByTestId('account.button.editProfile').dblclick({ delay: 50 });
  await expect(page.getByLabel('Vorname')).toBeVisible();
  await passDoublePress(page);
  await page.getByTestId('account.button.editProfile').click();
  await expect(page.getByLabel('Vorname')).toBeHidden();
});

test('a double press that closes a layer does not reach what lies below it', async ({ page }) => {
  // The fixtures skip the press shields on every page; this test is about them and asks to keep
  // them before the app loads.
  await keepPressShields(page);
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Tesmar Club').click();
  await page.getByTestId('iconNode.user_profile').click();
  await page.getByTestId('button.cancelAccount').click();
  const cancel = page.getByText('Abbrechen', { exact: true });
  // The place is measured while the button is there. Mouse clicks at coordinates hit whatever lies
  // there at that moment, whereas a second click on the locator would wait for the button.
  const { x, y } = (await cancel.boundingBox())!;
  await page.mouse.click(x, y);
  await page.waitForTimeout(100);
  await page.mouse.click(x, y);
  await expect(cancel).toBeHidden();
  await page.waitForTimeout(500); // a screen that opens takes as long
  await expect(page.getByTestId('account.logout')).toBeVisible();
  // The next press counts: the row below opens its screen.
  await page.mouse.click(x, y);
  await expect(page.getByTestId('account.logout')).toBeHidden();
});

test('a quick press elsewhere counts, although the one before has closed a layer', async ({
  page,
}) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Tesmar Club').click();
  await page.getByTestId('iconNode.user_profile').click();
  // Measured before the dialog opens and pressed by coordinates later, because a click on the
  // locator would wait until nothing covers it.
  const header = (await page.getByTestId('button.header.back').boundingBox())!;
  await page.getByTestId('account.logout').click();
  await page.getByText('Abbrechen', { exact: true }).click();
  await page.mouse.click(header.x + 10, header.y + 10);
  await expect(page.getByTestId('account.logout')).toBeHidden();
});
