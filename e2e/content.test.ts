/*
 * Tries the content screens of the showcase folder: search, favourites, layout on a small phone,
 * film, news without a network, and stacked lists. The folder's entries are read from the
 * configuration, so the tests that loop over them follow its order and length. Most tests reach
 * the folder through openContents and then work with shown and goBack, which pick the last visible
 * match because screens left below can still count as visible.
 */
import type { Page } from '@playwright/test';
import showcase from '~/config/showcase.json';
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';
import { IN_REACH, waitForRest } from './menu';
import { passDoublePress } from './pauses';

/**
 * The position counts from 0 here, while the ids that openByPush builds count from 1: position 2
 * with entry 0 becomes 'showcase-3-1'.
 */
const folder = showcase.menu.children.findIndex(({ title }) => title === 'Inhalte');
const contents = showcase.menu.children[folder].children;

/** What the demo data hold, by extension; favourites are still missing. */
const records: Record<string, RegExp> = {
  about: /Seit 1931/,
  page: /Unser Sauerteig/i,
  menu: /Kleines Frühstück/i,
  books: /Brot und Zeit/i,
  events: /Offene Backstube/i,
  photos: /Unser Mehl/i,
  video: /Sauerteig ansetzen/i,
  places: /Mühle am Bach/i,
  'rss-videos': /Brot falten, Teil 1/i,
};
/**
 * Expected instead of a record on entries whose title starts with 'Meine', since the member has
 * marked nothing in that test.
 */
const noFavorites = /Favoriten aufgelistet|keine Inhalte/;

/**
 * For a regular expression exact has no effect; the pattern alone decides.
 */
const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last();
const goBack = (page: Page) =>
  page.getByTestId('button.header.back').filter({ visible: true }).last().click();

async function openContents(page: Page) {
  await page.getByTestId('tabBarItem.Mehr').click();
  for (const title of ['Schaufenster', 'Inhalte']) await shown(page, title).click();
  // Waits for an entry of the folder, so callers can press the next title straight away.
  await expect(shown(page, 'Meine Bücher')).toBeVisible();
}

test('a book is searched for, read about and found again among the favourites', async ({
  page,
}) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await openContents(page);
  await shown(page, 'Bücher').click();
  await expect(shown(page, 'BROT UND ZEIT')).toBeVisible();

  await page.getByTestId('cms.search').fill('sauerteig');
  await expect(shown(page, 'BROT UND ZEIT')).toBeHidden();
  await shown(page, 'DAS SAUERTEIG-TAGEBUCH').click();
  await expect(shown(page, 'IM SHOP ANSEHEN')).toBeVisible();
  await page
    .getByTestId(/^favorite\./)
    .filter({ visible: true })
    .last()
    .click();
  await goBack(page);

  // After going back, the list with its search field is in front again, and a new text replaces
  // the old one.
  await page.getByTestId('cms.search').fill('gibt es nicht');
  await expect(shown(page, 'Keine Ergebnisse gefunden')).toBeVisible();
  await goBack(page);
  await shown(page, 'Meine Bücher').click();
  await expect(shown(page, 'DAS SAUERTEIG-TAGEBUCH')).toBeVisible();

  // A reload drops everything held in memory, so the favourite has to come from storage or the
  // backend.
  await page.reload();
  await openContents(page);
  await shown(page, 'Meine Bücher').click();
  await expect(shown(page, 'DAS SAUERTEIG-TAGEBUCH')).toBeVisible();
});

test('on a small phone, a long address leaves room for the name of its place', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await loginAs(page, 'anna');
  await page.goto('/');
  await openContents(page);
  await shown(page, 'Orte im Raster').click();
  // Measured anew at each poll, because the layout may still be settling when the name first
  // appears.
  const height = () => shown(page, 'Nussgarten').evaluate((name) => name.clientHeight);
  await expect.poll(height).toBeGreaterThan(20);
});

test('the way back is dark on the page as soon as the picture behind it has gone', async ({
  page,
}) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await loginAs(page, 'anna');
  await page.goto('/');
  await openContents(page);
  await shown(page, 'Veranstaltungen, kompakt').click();
  await shown(page, records.events).click();
  const arrow = page.getByTestId('button.header.back').filter({ visible: true }).last();
  // Compares the computed colour of the icon, which browsers report in this rgb form however the
  // style was written.
  const isBright = () =>
    arrow.getByText(/./).evaluate((icon) => getComputedStyle(icon).color === 'rgb(255, 255, 255)');
  await expect.poll(isBright).toBe(true);
  await waitForRest(page);
  // Half of the 320 pixels across and well below the header, so the wheel moves the page.
  await page.mouse.move(160, 300);
  await page.mouse.wheel(0, 140);
  await waitForRest(page);
  // One reading is enough after the rest. At 140 pixels the arrow must still be white; the next 60
  // bring the page to 200, where it must have turned dark.
  expect(await isBright()).toBe(true);
  // The header's own ground is still clear here.
  await page.mouse.wheel(0, 60);
  await expect.poll(isBright).toBe(false);
});

test('a film stops when the member leaves it for another tab', async ({ page }) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await openContents(page);
  await shown(page, 'Videos').click();
  await page.getByText(records.video).filter({ visible: true }).first().click();
  const film = page.locator('video');
  const isPaused = () => film.evaluate((video: HTMLVideoElement) => video.paused);
  await film.evaluate((video: HTMLVideoElement) => {
    // A film that reaches its end counts as paused too. Looping leaves the change of tab as the
    // reason for the stop.
    video.loop = true;
    return video.play();
  });
  await expect.poll(isPaused).toBe(false);
  await page.getByTestId('tabBarItem.News').click();
  await expect.poll(isPaused).toBe(true);
});

test('without a network the news say so, and come with it, page by page', async ({ page }) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect(page.getByTestId('tabBarItem.News')).toBeVisible();
  await waitForRest(page);
  const setOnline = (online: boolean) =>
    page.evaluate((value) => globalThis.device?.set({ online: value }), online);
  // Cut off before the tab is opened for the first time, so the news have no chance to load
  // earlier.
  await setOnline(false);
  await page.getByTestId('tabBarItem.News').click();
  await expect(shown(page, /^Keine Internetverbindung/)).toBeVisible();
  await setOnline(true);
  const newest = shown(page, /^Guten Morgen aus der Backstube/);
  // Hovering waits until the newest entry has arrived and also leaves the pointer over the list
  // for the wheel.
  await newest.hover();
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(shown(page, 'Winterzeit ist Kakaozeit.')).toBeVisible({ timeout: 500 });
  }).toPass();
  // Further pages must be added to the first one and not take its place. Visible doesn't mean
  // within the viewport here.
  await expect(newest).toBeVisible();
});

test('all favourites are listed, also beyond the first page', async ({ page }) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await openContents(page);
  await shown(page, 'Bücher, kompakt').click();
  // The locator is evaluated anew at each use: first it finds the marks in the list of books,
  // later those among the favourites.
  const marks = page.getByTestId(/^favorite\./).filter({ visible: true });
  for (let index = 0; index < 12; index += 1) await marks.nth(index).click();
  await goBack(page);
  await shown(page, 'Meine Bücher').click();
  await expect(marks).toHaveCount(12);
});

test('every content screen opens without an error', async ({ page }) => {
  test.slow();
  const errors: string[] = [];
  // Both listeners are set before the first page load, so errors during the start are caught as
  // well.
  page.on('pageerror', (error) => errors.push(String(error)));
  page.on('console', (message) => {
    if (message.type() === 'error') errors.push(message.text());
  });
  await loginAs(page, 'anna');
  await page.goto('/');
  await openContents(page);
  for (const { title, screen = '' } of contents) {
    await shown(page, title).click();
    // The second part of the screen's dotted name is the key: a name ending in '.books' leads to
    // records.books.
    const text = title.startsWith('Meine') ? noFavorites : records[screen.split('.')[1]];
    // Some content carries its text only as a label, so either form counts.
    const content = page.getByText(text).or(page.getByLabel(text)).filter({ visible: true });
    await expect(content.first()).toBeVisible();
    // The list is never emptied, but the test stops at the first error, so the title in the
    // message names the screen after which it turned up.
    expect(errors, `${title} (${screen})`).toEqual([]);
    await goBack(page);
    await expect(shown(page, title)).toBeVisible();
  }
});

/** Opens an entry of the folder over whatever is open. */
const openByPush = (page: Page, index: number) =>
  page.evaluate((message) => globalThis.device?.push(message, 'tapped'), {
    data: {
      open_type: 'app_screen',
      shortcut_ids: JSON.stringify([`showcase-${folder + 1}-${index + 1}`]),
    },
    messageId: String(index),
  });

test('lists of the same records that open over each other load once, each in its own order', async ({
  page,
}) => {
  test.slow();
  await loginAs(page, 'anna');
  await page.goto('/');
  await waitForRest(page);
  const nearest = contents.findIndex(({ title }) => title === 'Orte mit Symbolen');
  // Limited to what is in reach, because the same places also stand in lists further down the
  // stack.
  const names = page.getByText(/^(Mühle am Bach|Imkerei Honigtau)$/i).and(page.locator(IN_REACH));
  const rest = async () => {
    // Presses that follow each other too quickly could be taken for a double press, so each step
    // lets that span pass.
    await passDoublePress(page);
    await waitForRest(page);
  };
  for (const index of contents.keys()) {
    await openByPush(page, index);
    await rest();
  }
  await expect(shown(page, records['rss-videos'])).toBeVisible();
  // Closes everything that was opened after the wanted list. With 10 entries and the list at
  // position 6, slice(7) gives 3 steps back, which leaves that list on top.
  for (const _later of contents.slice(nearest + 1)) {
    await goBack(page);
    await rest();
  }
  await expect(names.first()).toHaveText(/Imkerei Honigtau/i);
});
