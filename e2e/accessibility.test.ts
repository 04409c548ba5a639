/*
 * Tries the app in a browser for people who have it read out, use only a keyboard or need large
 * letters. Tests call `loginAs` before the first `goto`, except the two that begin logged out
 * because the way in is part of what they try. The keyboard helpers build on `tabTo`: `press` and
 * `type` move the focus with Tab to their target before they send a key, so a control that Tab
 * cannot reach fails the test. `enlargeTexts` only acts on pages that load after it, so it has to
 * come before `goto`.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';
import { waitForRest } from './menu';
import { passDoublePress } from './pauses';

const controls = '(button|checkbox|combobox|link|radio|searchbox|slider|switch|tab|textbox)';
/**
 * In an ARIA snapshot the name follows the role in quotes: `- button "Zurück"` passes, `- button`
 * alone is caught. The `\w` in the lookahead keeps longer roles out, or `tablist` would count as a
 * `tab` without a name.
 */
const nameless = new RegExp(`^\\s*- ${controls}(?! "|\\w)`);
/**
 * Words joined by dots with nothing else between the quotes, such as "auth.loginButton", are keys
 * that nobody wants to hear. A name with a space in it passes.
 */
const namedForMachines = new RegExp(`^\\s*- ${controls} "\\w+(\\.\\w+)+"`);

/** What is pressed on the way to a screen. */
const screens: string[][] = [
  ['Tesmar Club'],
  ['Mehr', 'Lob & Tadel an uns'],
  ['Mehr', 'Filialfinder'],
  ['Mehr', 'Schaufenster', 'App', 'Teilnahmebedingungen'],
  ['Mehr', 'Schaufenster', 'Club', 'Rechnungsarchiv'],
  ['Mehr', 'Schaufenster', 'Inhalte', 'Bücher'],
  ['Mehr', 'Schaufenster', 'Inhalte', 'Orte mit Symbolen'],
];

// The snapshot is taken once for each path, at its end; the screens passed on the way are not
// looked at.
test('every control has a name that can be read out', async ({ page }) => {
  test.slow();
  await loginAs(page, 'anna');
  await page.goto('/');
  for (const [tab, ...entries] of screens) {
    await page.getByTestId(`tabBarItem.${tab}`).click();
    for (const entry of entries) {
      // Screens that were left can stay in the document, so only a visible text counts.
      await page.getByText(entry, { exact: true }).filter({ visible: true }).first().click();
      await waitForRest(page);
    }
    const lines = async () => (await page.locator('body').ariaSnapshot()).split('\n');
    const isWrong = (line: string) => nameless.test(line) || namedForMachines.test(line);
    // Polling gives late content time to get its names. Comparing the wrong lines themselves with
    // an empty list makes a failure print them, and the message tells the screen: the last entry,
    // or the tab where a path has no entries.
    await expect
      .poll(async () => (await lines()).filter(isWrong), { message: entries.at(-1) ?? tab })
      .toEqual([]);
  }
});

test('the keyboard reaches what is in sight, presses it and closes dialogs', async ({ page }) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByRole('tab', { name: 'Umfragen' }).focus();
  await page.keyboard.press('Space');
  await expect(page.getByRole('tab', { name: 'Umfragen' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  await expect(page.getByText('Unser Winterbrot')).toBeVisible();

  for (let stop = 0; stop < 15; stop += 1) {
    await page.keyboard.press('Tab');
    // Checked after each Tab, since the focus may stray for one stop only, into something that is
    // hidden from screen readers.
    await expect(page.locator('[aria-hidden="true"] :focus')).toHaveCount(0);
  }
  const account = page.getByTestId('header.account').filter({ visible: true });
  await account.focus();
  await page.keyboard.press('Enter');
  const dialog = page.getByRole('dialog');
  await expect(dialog.getByText('anna@tesmar.example')).toBeVisible();
  // The focus has to stay within the open dialog, and goes back to the button that opened it once
  // Escape has closed it.
  await page.keyboard.press('Tab');
  await expect(dialog.locator(':focus')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
  await expect(account).toBeFocused();
});

/**
 * Presses nothing if the target already has the focus. The limit of 60 stops ends the loop for a
 * control that is out of reach, and the last line then reports it.
 */
async function tabTo(page: Page, target: Locator) {
  await expect(target).toBeVisible();
  const hasFocus = () => target.evaluate((element) => element === document.activeElement);
  for (let stop = 0; stop < 60 && !(await hasFocus()); stop += 1) await page.keyboard.press('Tab');
  await expect(target).toBeFocused();
}

/**
 * Exactly one visible element may have the test id, as Playwright refuses to choose among several.
 */
async function press(page: Page, target: string) {
  await tabTo(page, page.getByTestId(target).filter({ visible: true }));
  await page.keyboard.press('Enter');
  await passDoublePress(page);
}

/**
 * The text goes in where the cursor stands and replaces nothing, so the field should be empty.
 */
async function type(page: Page, target: string, text: string) {
  await tabTo(page, page.getByTestId(target));
  await page.keyboard.type(text);
}

test('the keyboard alone leads from the first slide to a redeemed reward', async ({ page }) => {
  await page.goto('/');
  await press(page, 'introPager.next');
  await press(page, 'introPager.next');
  await press(page, 'introPager.done');
  await press(page, 'auth.loginButton');
  await type(page, 'auth.input.email', 'anna@tesmar.example');
  await type(page, 'auth.input.password', 'Kipferl2024');
  await press(page, 'auth.input.login');

  await press(page, 'reward.item.1001');
  await tabTo(page, page.getByRole('button', { name: 'Zurück' }));
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('reward.details')).toBeHidden();
  // A single Tab after going back has to land on the reward that was open, so that nobody starts
  // again from the top of the page.
  await page.keyboard.press('Tab');
  await expect(page.getByTestId('reward.item.1001')).toBeFocused();
  await press(page, 'reward.item.1001');
  await press(page, 'reward.action');
  await press(page, 'reward.redeem');
  // The first button of the alert declines: the focus returns to the redeem button, and only the
  // second round, with the other button, leads to the voucher.
  await press(page, 'alert.button.0');
  await expect(page.getByTestId('reward.redeem')).toBeFocused();
  await press(page, 'reward.redeem');
  await press(page, 'alert.button.1');
  await expect(page.getByTestId('voucher.countdown')).toBeVisible();
});

const enlargeTexts = (page: Page) =>
  page.addInitScript(() => {
    // The script runs at every load, while `sessionStorage` outlives a reload. What is stored
    // there is kept therefore, except `info`, which is replaced as a whole.
    const device = JSON.parse(sessionStorage.device ?? '{}');
    sessionStorage.device = JSON.stringify({ ...device, info: { fontScale: 2 } });
  });

test('long words in large letters break with hyphens, which are not copied', async ({ page }) => {
  await enlargeTexts(page);
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('reward.item.1001').click();
  // The pattern asks for a soft hyphen after "Früh", so the test also fails if the name holds no
  // places to break.
  const name = page.getByTestId('reward.details').getByText(/^Früh\u00ad/);
  await name.first().evaluate((element) => getSelection()?.selectAllChildren(element));
  await page.keyboard.press('ControlOrMeta+C');
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('Frühstückskipferl');
});

test('in large letters on a small phone, the terms can be accepted', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await enlargeTexts(page);
  await page.goto('/');
  await page.getByTestId('introPager.skip').click();
  // Signs between its letters say where the words may break.
  await page.getByText(/^Mit E-\W?Mail/).click();
  // A ratio of 1 asks for the whole element within the 320 × 568 points; one that is cut off at
  // the edge does not do.
  await expect(page.getByTestId('tosModal.checkbox')).toBeInViewport({ ratio: 1 });
  await expect(page.getByTestId('button.tosModalAccept')).toBeInViewport({ ratio: 1 });
});

test('what a reward asks for is read out with its state', async ({ page }) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('reward.item.1001').click();
  await expect(page.getByRole('img', { name: 'Erfüllt' })).toBeVisible();
});
