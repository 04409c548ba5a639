/*
 * Opens a reward list that is defined by configuration and tries it with the demo data and with a
 * very long answer. Both tests get there through openRewards, which returns the list's locator, so
 * later searches stay inside the list and don't hit sheets or menus.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';

/**
 * There is no last() here: Playwright refuses to click when several visible elements carry the
 * title, so each title must be unique on the screen at hand.
 */
const press = (page: Page, title: string) =>
  page.getByText(title, { exact: true }).filter({ visible: true }).click();

/** Opens the configured reward list by the menu below the configured page. */
async function openRewards(page: Page) {
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Mehr').click();
  await press(page, 'Schaufenster');
  await press(page, 'Club');
  await press(page, 'Vitrine');
  await page.getByTestId('subnavigation.item.Prämien').click();
  return page.getByTestId('genericListScreen.praemien');
}

async function scrollOn(page: Page, list: Locator) {
  // The wheel acts on whatever lies under the pointer, so the pointer has to be over the list
  // first.
  await list.hover();
  await page.mouse.wheel(0, 1500);
}

test('a configured reward list sorts, filters and loads its second page', async ({
  page,
  backend,
}) => {
  const list = await openRewards(page);
  // Counts all list requests since the backend began recording, so only the growth against an
  // earlier count means something.
  const getPages = async () => {
    const requests = (await backend.control('requests')) as { path: string }[];
    return requests.filter(({ path }) => path.endsWith('/bounties/')).length;
  };
  await expect(list.getByText('Frühstückskipferl')).toBeVisible();
  const firstPages = await getPages();
  // Scrolling is part of what is repeated: a single turn of the wheel may come before the next
  // page has made the list longer.
  await expect(async () => {
    await scrollOn(page, list);
    await expect(list.getByText('Kaffeebohnen minus 2 €')).toBeVisible({ timeout: 500 });
  }).toPass();
  expect(await getPages()).toBeGreaterThan(firstPages);

  await press(page, 'Sortierung');
  await press(page, 'Punkte');
  await press(page, 'Absteigend');
  await press(page, 'Bestätigen');
  await expect(list.getByText('Backkurs für zwei')).toBeVisible();

  // A sheet that is closed while it still opens leaves the list in reach.
  await press(page, 'Filter');
  await expect(page.getByText('Filter anwenden')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Filter anwenden')).toBeHidden();
  await press(page, 'Filter');
  await press(page, 'Kaffee');
  await press(page, 'Filter anwenden');
  await expect(list.getByText('Backkurs für zwei')).toHaveCount(0);
  await expect(list.getByText('Kaffeebohnen minus 2 €')).toBeVisible();
});

test('a reward list of hundreds of entries keeps few of them mounted', async ({
  page,
  backend,
}) => {
  test.slow();
  // Ids and names run from 1 to 400, so 'Semmel 1' is the first row and 'Semmel 400' proves that
  // the end was reached.
  const data = Array.from({ length: 400 }, (_, index) => ({
    type: 'marivo.loyalty.filteredBounties',
    id: String(index + 1),
    attributes: { name: `Semmel ${index + 1}` },
  }));
  await backend.control('faults', [{ path: '/clients/*/bounties/', body: { data } }]);
  const list = await openRewards(page);
  const rows = list.getByText(/^Semmel \d+$/);
  await expect(rows.first()).toHaveText('Semmel 1');

  await list.hover();
  let most = 0;
  await expect(async () => {
    await page.mouse.wheel(0, 20_000);
    // Keeps the highest number of rows seen at any step. A count taken only at the end would miss
    // a peak on the way.
    most = Math.max(most, await rows.count());
    await expect(list.getByText('Semmel 400')).toBeVisible({ timeout: 100 });
  }).toPass({ timeout: 100_000, intervals: [50] });
  expect(most).toBeLessThan(150);
});
