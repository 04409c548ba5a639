import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { readDemoConfiguration } from '~/config/demo';
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';
import { IN_REACH, type MenuEntry, readMenu, waitForRest, walk } from './menu';
import { wearNextTheme } from './wearNextTheme';

const TAGS = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];
/** What a theme decides. All else is the same in the next one. */
const COLOUR_RULES = ['color-contrast', 'link-in-text-block'];

/** The script is there from the start: each look would load it twice. */
const LOADED = 'undefined';

/** Hints in empty fields stand at half opacity: the club's look asks for it. */
const HINT = /rgba\(\d+, \d+, \d+, 0\.5\)/;

/** The ground of a button in fixed colours, which the login by card asks for. */
const FIXED = 'background color: #f16426';

interface Part {
  name: string;
  /** The way through the menu, with all that lies at its end. */
  entry: MenuEntry;
  /** Folders on the way that another part looks at. */
  passed: number;
}

/** The demo's folder for developers is long: each of its folders is walked by itself. */
function split(tab: MenuEntry): Part[] {
  const showcase = tab.children.find(({ title }) => title === 'Schaufenster');
  const others = tab.children.map((child) =>
    child === showcase ? { ...child, children: [] } : child,
  );
  return [
    { name: tab.title, entry: { ...tab, children: others }, passed: 0 },
    ...(showcase?.children ?? []).map((folder) => ({
      name: folder.title,
      entry: { ...tab, children: [{ ...showcase!, children: [folder] }] },
      passed: 2,
    })),
  ];
}

/** What is pressed on the way to screens and dialogs that are no entries of the menu. */
const furtherWays: Record<string, string[]> = {
  'the account': ['Tesmar Club', 'Profil'],
  'the account being changed': ['Tesmar Club', 'Profil', 'Bearbeiten'],
  'an invitation': ['Tesmar Club', 'Freunde einladen'],
  'an alert': ['Mehr', 'Lob & Tadel an uns', 'Senden'],
  'a list of answers': ['Mehr', 'Lob & Tadel an uns', 'Lob'],
  'a calendar': ['Mehr', 'Lob & Tadel an uns', 'Wann warst du bei uns?'],
  'the order of rewards': ['Mehr', 'Schaufenster', 'Club', 'Vitrine', 'Prämien', 'Sortierung'],
  'the filter of rewards': ['Mehr', 'Schaufenster', 'Club', 'Vitrine', 'Prämien', 'Filter'],
  'the login': ['Tesmar Club', 'Profil', 'Abmelden'],
};

/** What guests and members whose account lacks something see first: the profile, who, and a way on. */
const beginnings: [profile: string, member: string | undefined, way: string[]][] = [
  ['demo', undefined, ['Überspringen', 'Hier einloggen', 'Passwort vergessen?']],
  ['demo', undefined, ['Überspringen', 'Neu registrieren']],
  ['email-login', undefined, []],
  ['card-login', undefined, ['Überspringen', 'Einloggen']],
  ['custom-login', undefined, ['Überspringen', 'Sprache ändern']],
  ['grouped-signup', undefined, ['Überspringen', 'Neu registrieren']],
  ['country-setup', undefined, []],
  ['outdated', undefined, []],
  ['demo', 'bernd', []],
  ['grouped-signup', 'bernd', []],
  ['demo', 'clara', []],
  ['demo', 'doris', []],
  ['demo', 'greta', []],
];

async function open(page: Page, [tab, ...names]: string[]) {
  await page.goto('/');
  await page.getByTestId(`tabBarItem.${tab}`).click();
  await press(page, names);
}

async function press(page: Page, names: string[]) {
  for (const name of names) {
    const named = page.getByText(name, { exact: true }).or(page.getByLabel(name, { exact: true }));
    await named.and(page.locator(IN_REACH)).filter({ visible: true }).last().click();
    await waitForRest(page);
  }
}

async function expectNoFaults(page: Page, place: string, rules = TAGS) {
  let faults = await findFaults(page, rules);
  if (faults.length > 0) {
    // A picture that is late leaves its titles without their ground for a moment.
    await page.waitForTimeout(2000);
    faults = await findFaults(page, rules);
  }
  expect.soft(faults, place).toEqual([]);
}

async function expectNoFaultsInThemes(page: Page, place: string) {
  await expectNoFaults(page, place);
  for (const _further of themes.slice(1)) {
    const theme = await wearNextTheme(page, themes);
    await expectNoFaults(page, `${place} (${theme})`, COLOUR_RULES);
  }
}

async function findFaults(page: Page, rules: string[]) {
  const { violations } = await new AxeBuilder({ page, axeSource: LOADED })
    .options({ runOnly: rules, resultTypes: ['violations'] })
    // What lies behind has its own turn.
    .exclude('[inert]')
    // Only pages in frames need the slower way, which gathers their results in a page of its own.
    .setLegacyMode(page.frames().length === 1)
    .analyze();
  return violations.flatMap(({ id, nodes }) =>
    nodes
      .filter(
        ({ html, failureSummary }) =>
          id !== 'color-contrast' || !(HINT.test(html) || failureSummary?.includes(FIXED)),
      )
      .map(({ html, failureSummary }) => `${id}: ${html.slice(0, 300)} ${failureSummary}`),
  );
}

const configuration = readDemoConfiguration('http://localhost');
const tabs = readMenu(configuration).children;
const themes = configuration.included
  .filter(({ type }) => type === 'trellik.core.themes')
  .map(({ id }) => id);

test.beforeEach(async ({ context }) => {
  await context.addInitScript({ path: require.resolve('axe-core/axe.min.js') });
});

for (const { name, entry, passed } of tabs.flatMap(split)) {
  test(`${name} can be read and used by everyone`, async ({ page }) => {
    test.setTimeout(180_000);
    await loginAs(page, 'anna');
    await page.goto('/');
    await walk(page, entry, async (path) => {
      if (path.length > passed) await expectNoFaultsInThemes(page, path.join(' › '));
    });
  });
}

test('dialogs can be read and used by everyone', async ({ page }) => {
  test.setTimeout(180_000);
  await loginAs(page, 'anna');
  for (const [name, way] of Object.entries(furtherWays)) {
    await open(page, way);
    await expectNoFaultsInThemes(page, name);
  }
});

for (const [profile, member, way] of beginnings) {
  const name = [profile, member, way.at(-1)].filter(Boolean).join(', ');
  test(`everyone can begin: ${name}`, async ({ page, backend }) => {
    await backend.control('settings', { profile });
    if (member) await loginAs(page, member);
    await page.goto('/');
    await waitForRest(page);
    for (const step of [[], ...way.map((title) => [title])]) {
      await press(page, step);
      await expect(page.getByRole('heading').filter({ visible: true }).first()).toBeVisible();
      await expectNoFaults(page, step.at(-1) ?? 'the start');
    }
  });
}
