/*
 * Walks through the tabs and menu entries while the server answers badly, and checks that each
 * screen stays usable. `walk` opens the screens listed in `TABS` and `ENTRIES` and hands each to a
 * check; `expectSteady` is the check while faults are on. The faults are either nulls from the
 * very start or failures after a good start, and the latter are lifted again to see the content
 * return.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';
import { waitForRest } from './menu';

/** Every screen of the menu, and what a member finds there. */
const TABS = {
  News: 'Guten Morgen aus der Backstube',
  Umfragen: 'Unser Winterbrot',
  'Tesmar Club': '1240 Punkte',
  'Online Shop': '',
};
/**
 * The titles are pressed by exact text, so they must match the menu letter for letter.
 */
const ENTRIES = {
  'So kann ich Punkte sammeln': 'Vom ersten Kipferl an',
  Gewinnspiel: 'Ein Jahr lang frisches Brot',
  Instagram: '',
  'Deine aktuellen Nachrichten': 'Frisch aus dem Ofen',
  'Lob & Tadel an uns': 'Was hat dir geschmeckt',
  Jobs: 'Komm in unsere Backstube',
  Filialfinder: 'Filiale Naschmarkt',
  Backschule: 'Backschule-Anmeldung',
  Kontakt: 'Seit 1931 backen wir Brot',
};

/**
 * Traces of code that a member should never read. The word boundaries keep `null` from matching
 * inside a word such as "annulliert"; `[object ` and `Error:` stand outside them, as a bracket is
 * no word character.
 */
const PROGRAM_TEXT =
  /\b(undefined|null|NaN|Invalid Date|Unexpected|Cannot read|not a function)\b|\[object |Error:/;
/**
 * Means endless spinners: a bar with `aria-valuenow` shows real progress, and one inside an
 * `inert` part belongs to a screen that is not in use.
 */
const SPINNER = '[role="progressbar"]:not([aria-valuenow], [inert] *)';

async function openEntry(page: Page, title: string) {
  await page.getByTestId('tabBarItem.Mehr').click();
  const folder = page.getByTestId('screen.subNavigation').filter({ visible: true });
  await folder.getByText(title, { exact: true }).click();
}

async function leaveEntry(page: Page) {
  await page.getByTestId('button.header.back').filter({ visible: true }).last().click();
}

/** Opens one screen after the other; `check` looks at each. */
async function walk(page: Page, check: (title: string, content: string) => Promise<void>) {
  for (const [title, content] of Object.entries(TABS)) {
    await page.getByTestId(`tabBarItem.${title}`).click();
    await test.step(title, () => check(title, content));
  }
  for (const [title, content] of Object.entries(ENTRIES)) {
    await openEntry(page, title);
    await test.step(title, () => check(title, content));
    // The next entry is looked up in the menu's folder, so this one has to be left first.
    await leaveEntry(page);
  }
}

async function expectSteady(page: Page) {
  // The text further down is read once and not retried, so the screen has to settle beforehand.
  await waitForRest(page);
  await expect(page.locator(SPINNER).filter({ visible: true })).toHaveCount(0);
  await expect(page.getByTestId('tabBarItem.Mehr')).toBeVisible();
  expect(await page.locator('body').innerText()).not.toMatch(PROGRAM_TEXT);
}

async function start(page: Page) {
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect(page.getByTestId('tabBarItem.Mehr')).toBeVisible();
}

for (const nulls of ['values', 'fields']) {
  test(`every screen of the menu stands with null for all ${nulls}`, async ({ page, backend }) => {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    // Set before the start, so the app's first requests get nulls too.
    await backend.control('faults', [
      { path: '/api/*', nulls },
      { path: '/graph*', nulls },
    ]);
    await start(page);
    await walk(page, () => expectSteady(page));
    expect(errors).toEqual([]);
  });
}

test('every screen of the menu tells of failed answers, and shows its content once the server is well', async ({
  page,
  backend,
}) => {
  await start(page);
  // Makes sure the good answers have arrived before the server starts to fail.
  await expect(page.getByText('1240 Punkte').first()).toBeVisible();
  // The body is HTML on purpose: an app that parses it as JSON and shows the message would be
  // caught by "Unexpected" in `PROGRAM_TEXT`.
  await backend.control('faults', [
    { path: '/api/*', status: 500, raw: '<h1>Internal error</h1>' },
    { path: '/graph*', status: 500, raw: '<h1>Internal error</h1>' },
  ]);
  await walk(page, () => expectSteady(page));
  // An empty list lifts the faults. The page isn't reloaded, so the screens have to fetch their
  // content again by themselves.
  await backend.control('faults', []);
  await walk(page, async (_title, content) => {
    if (content)
      await expect(page.getByText(content).filter({ visible: true }).first()).toBeVisible();
  });
});
