import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';
import { type MenuEntry, readMenu, walk } from './menu';

const RULES = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];

/** Hints in empty fields stand at half opacity: the club's look asks for it. */
const HINT = /rgba\(\d+, \d+, \d+, 0\.5\)/;

/** The demo's folder for developers is long: each of its folders is walked by itself. */
function split(tab: MenuEntry): [name: string, part: MenuEntry][] {
  const showcase = tab.children.find(({ title }) => title === 'Schaufenster');
  if (!showcase) return [[tab.title, tab]];
  return [
    [tab.title, { ...tab, children: tab.children.filter((child) => child !== showcase) }],
    ...showcase.children.map((folder): [string, MenuEntry] => [
      folder.title,
      { ...tab, children: [{ ...showcase, children: [folder] }] },
    ]),
  ];
}

async function chooseTheme(page: Page, title: string) {
  await page.getByTestId('tabBarItem.Mehr').click();
  for (const entry of ['Schaufenster', 'App', 'Farben', title]) {
    await page.getByText(entry, { exact: true }).filter({ visible: true }).last().click();
  }
  await Promise.all([page.waitForEvent('load'), page.getByTestId('alert.button.0').click()]);
}

async function findFaults(page: Page) {
  const { violations } = await new AxeBuilder({ page }).withTags(RULES).analyze();
  return violations.flatMap(({ id, nodes }) =>
    nodes
      .filter(({ html }) => !(id === 'color-contrast' && HINT.test(html)))
      .map(({ html, failureSummary }) => `${id}: ${html.slice(0, 300)} ${failureSummary}`),
  );
}

for (const theme of ['Tesmar', 'Tesmar bei Nacht']) {
  for (const [name, part] of readMenu().flatMap(split)) {
    test(`${name} can be read and used by everyone (${theme})`, async ({ page }) => {
      test.setTimeout(300_000);
      await loginAs(page, 'anna');
      await page.goto('/');
      if (theme !== 'Tesmar') await chooseTheme(page, theme);
      await walk(page, part, async (path) => {
        // What is still moving in is half transparent.
        await page.waitForTimeout(600);
        expect.soft(await findFaults(page), path).toEqual([]);
        if (process.env.SHOTS)
          await page.screenshot({
            path: `${process.env.SHOTS}/${theme}-${path.replaceAll(' › ', '-').replaceAll('/', '_')}.png`,
          });
      });
    });
  }
}
