/*
 * Tests of the shop finder, the maps and the shop screens, from a plain search to layers that lie
 * over each other. Where distance matters, a position is put into session storage before the app
 * starts; where failure matters, the backend is told to answer with an error and later to work
 * again. Shops appear under several test ids, depending on the list or map that shows them. Many
 * locators are filtered by visibility, because a screen or layer that is covered can still be in
 * the document.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';
import { waitForRest } from './menu';

const VIENNA = { longitude: 16.3738, latitude: 48.2082 };

/**
 * Has to be called before page.goto, as an init script only affects later navigations. It adds the
 * permission and the position to what is stored under "device" and keeps the other entries.
 */
const standInVienna = (page: Page) =>
  page.addInitScript((position) => {
    // Init scripts also run in frames; only the top window writes the device.
    if (window !== window.top) return;
    const device = JSON.parse(sessionStorage.getItem('device') ?? '{}');
    const permissions = { ...device.permissions, location: 'granted' };
    sessionStorage.setItem('device', JSON.stringify({ ...device, permissions, position }));
  }, VIENNA);

async function openFinder(page: Page) {
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Mehr').click();
  await page.getByText('Filialfinder').click();
}

test('a member finds the nearest shop in the list, on the map and in a search', async ({
  page,
}) => {
  await standInVienna(page);
  await openFinder(page);

  const places = page.getByTestId(/^place\.item\./);
  await expect(places.first()).toContainText('FILIALE LANDSTRASSE');

  await page.getByTestId('locations.search').click();
  await page.getByTestId('locations.searchField').fill('Naschmarkt');
  // Besides checking the search, this makes the next click possible: Playwright refuses to click a
  // locator that matches several elements.
  await expect(places).toHaveCount(1);
  await places.click();
  await expect(page.getByText('Montag: 06:30-18:30')).toBeVisible();
  await page.getByTestId('button.header.back').filter({ visible: true }).last().click();

  await page.getByTestId('locations.search').click();
  await page.getByTestId('locations.toggleMap').click();
  // The map opens at the nearest shop, whose pin stands on the centre.
  const map = page.getByTestId('locations.map');
  await expect(map.locator('img[src*="/map/"]').first()).toBeAttached();
  const { width, height } = (await map.boundingBox())!;
  // The pin's picture rises from its point, so the click goes 15 pixels above the centre. On a map
  // of 390 by 600 that is x = 195, y = 285.
  await map.click({ position: { x: width / 2, y: height / 2 - 15 } });
  await expect(places.filter({ visible: true })).toContainText('Filiale Naschmarkt');
});

test('shops whose time has passed behind another screen load again on the return', async ({
  page,
  backend,
}) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Mehr').click();
  // Awaited from before the click, so that a quick answer isn't missed. The clock and the answers
  // are changed only after this load, which would otherwise mix with the second one.
  const lastLoad = page.waitForResponse(/featured=True/);
  await page.getByText('Filialfinder').click();
  await lastLoad;
  await page
    .getByTestId(/^place\.item\./)
    .first()
    .click();
  await expect(page.getByText('Montag: 06:30-18:30')).toBeVisible();
  const shop = { type: 'marivo.locations.places', id: '900', attributes: { name: 'Neu am Markt' } };
  // The list has been loaded and a shop opened by now, so this name can only be seen if the list
  // is requested again.
  await backend.control('faults', [{ path: '/clients/*/locations/', body: { data: [shop] } }]);
  // The time passes while the shop's details cover the list. Only Date.now jumps ahead, so no
  // timer fires early.
  await page.evaluate(() => {
    const now = Date.now.bind(Date);
    Date.now = () => now() + 20 * 60_000;
  });
  await page.getByTestId('button.header.back').filter({ visible: true }).last().click();
  await expect(page.getByText('Neu am Markt')).toBeVisible();
});

test('on a small phone, a long name leaves the distance of its shop in view', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await standInVienna(page);
  await page.route(/\/locations\//, async (route) => {
    // The backend's real answer is used and only the name in it exchanged, so the position and
    // thus the distance stay true. The new name has no space or hyphen at which a line could
    // break.
    const response = await route.fetch();
    const body = (await response.text()).replaceAll(
      'Filiale Landstraße',
      'Lindenhofbäckereifiliale',
    );
    await route.fulfill({ response, body });
  });
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Mehr').click();
  for (const title of ['Schaufenster', 'Filialen', 'Liste mit Symbolen']) {
    await page.getByText(title, { exact: true }).filter({ visible: true }).click();
  }
  // The dot in the pattern stands for any character, so both "1.0 km" and "1,0 km" match.
  const distance = page
    .getByTestId(/^place\.item\./)
    .first()
    .getByText(/^1.0 km$/);
  await distance.scrollIntoViewIfNeeded();
  const { x, width } = (await distance.boundingBox())!;
  // The right edge of the text has to lie within the window. With x = 260 and width = 45 it ends
  // at 305; a distance pushed out by the name would end beyond 320.
  expect(x + width).toBeLessThan(320);
});

test('a map with groups shows the places of the chosen category only', async ({ page }) => {
  // Unlike standInVienna, this gives a position but leaves the location permission as it is.
  await page.addInitScript((position) => {
    if (window !== window.top) return;
    const device = JSON.parse(sessionStorage.getItem('device') ?? '{}');
    sessionStorage.setItem('device', JSON.stringify({ ...device, position }));
  }, VIENNA);
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Mehr').click();
  for (const title of ['Schaufenster', 'Filialen', 'Karte mit Gruppen']) {
    await page.getByText(title, { exact: true }).filter({ visible: true }).first().click();
  }
  await page.getByTestId('locations.toggleMap').click();
  // A group is recognised by a text made of digits only. As the locator is looked up anew,
  // toBeHidden below also holds once no such element exists.
  const group = page.getByTestId('locations.map').getByText(/^\d+$/).first();
  await expect(group).toBeVisible();
  await page.getByTestId('locations.categories').click();
  await page.getByText('Cafés', { exact: true }).filter({ visible: true }).last().click();
  await expect(group).toBeHidden();
  // This click also checks the filter: it needs exactly one marker, so a second place left on the
  // map would make it fail.
  await page.getByTestId(/^place\.marker\./).click();
  await expect(page.getByText(/Café zur Melange/i).filter({ visible: true })).toBeVisible();
});

test('a list of places that could not be loaded can be tried again', async ({ page, backend }) => {
  // Set before the finder opens, so that its very first load fails.
  await backend.control('faults', [{ path: '/clients/*/locations/*', status: 502, raw: 'down' }]);
  await openFinder(page);
  const retry = page.getByText('Erneut versuchen').filter({ visible: true });
  await expect(retry).toBeVisible();
  // An empty list takes the faults away, which has to happen before the retry is pressed.
  await backend.control('faults', []);
  await retry.click();
  await expect(page.getByTestId(/^place\.item\./).first()).toBeVisible();
});

test('a search that fails shows nothing of the one before, and one without results keeps the map', async ({
  page,
  backend,
}) => {
  await backend.control('settings', { profile: 'map-button' });
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Mehr').click();
  await page.getByTestId('header.map').click();
  await page.getByTestId('locations.searchBox').click();
  const search = page.getByTestId('locations.searchBox');
  await search.fill('Naschmarkt');
  const found = page.getByTestId(/^locations\.listItem/);
  await expect(found).toHaveCount(1);
  // The fault comes after a search that worked, so there is an old result that could wrongly
  // remain beside the error.
  await backend.control('faults', [{ path: '/clients/*/locations/*', status: 502, raw: 'down' }]);
  await search.fill('Graz');
  const retry = page.getByText('Erneut versuchen').filter({ visible: true });
  await expect(retry).toBeVisible();
  await expect(found).toHaveCount(0);

  await backend.control('faults', []);
  // This search succeeds with nothing found, which must show its own message and no error. Closing
  // it has to lead back to the map.
  await search.fill('gibt es nicht');
  await expect(page.getByText('Keine Ergebnisse')).toBeVisible();
  await page.getByTestId('modal.close').click();
  await expect(page.getByTestId('locations.map')).toBeVisible();
});

/** Closes the search over the map, and then the map. */
async function closeMap(page: Page) {
  // The same locator finds a different button in each round: first that of the search on top, then
  // that of the map. The wait lets the closed layer go before the next lookup.
  for (const _layer of ['search', 'map']) {
    await page.getByTestId('modal.close').filter({ visible: true }).click();
    await waitForRest(page);
  }
}

test('searches in several layers keep their own shops', async ({ page, backend }) => {
  // The setting has to be made before the app loads, as the button in the header is needed further
  // down.
  await backend.control('settings', { profile: 'map-button' });
  await openFinder(page);
  await page.getByTestId('locations.search').click();
  await page.getByTestId('locations.searchField').fill('Graz');
  const places = page.getByTestId(/^place\.item\./).filter({ visible: true });
  // Nine shops for "Graz" are the mark of the first layer, checked again at the very end.
  await expect(places).toHaveCount(9);

  await page.getByTestId('tabBarItem.Umfragen').click();
  const searchBox = page.getByTestId('locations.searchBox').filter({ visible: true });
  // Opens the map from the header of whichever screen is in front, and searches there. The
  // visibility filters let the same function serve each layer.
  const search = async (text: string) => {
    await page.getByTestId('header.map').filter({ visible: true }).click();
    await searchBox.click();
    await searchBox.fill(text);
  };
  await search('Wien');
  const found = page.getByTestId(/^locations\.listItem/).filter({ visible: true });
  await expect(found).toHaveCount(6);
  // A loop would ask twice a second.
  await page.waitForTimeout(6000);
  // A loop of that pace would have asked about twelve times in six seconds, and the result must
  // have stayed as it was.
  await expect(found).toHaveCount(6);

  // The tapped push opens a reward while the search for "Wien" is still open; from its action a
  // further map can be opened.
  const data = { open_type: 'reward_details', reward_id: '1008' };
  await page.evaluate((data) => globalThis.device?.push({ data }, 'tapped'), data);
  await page.getByTestId('reward.action').click();
  await search('Naschmarkt');
  await expect(found).toHaveCount(1);
  await closeMap(page);
  // The names only label the two steps back. Each waits for rest, so that the second press meets a
  // settled screen.
  for (const _screen of ['redemption', 'reward']) {
    await page.evaluate(() => globalThis.device?.back());
    await waitForRest(page);
  }
  // Both the text and the six shops must be those of the second layer, although "Naschmarkt" was
  // searched above it in the meantime.
  await expect(searchBox).toHaveValue('Wien');
  await expect(found).toHaveCount(6);

  await closeMap(page);
  // Going back from this tab leads to the finder, which still has to show the nine shops of its
  // own search.
  await page.evaluate(() => globalThis.device?.back());
  await expect(places).toHaveCount(9);
});

test('the map in the header leads to its search while a place is open', async ({
  page,
  backend,
}) => {
  await backend.control('settings', { profile: 'map-button' });
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Mehr').click();
  await page.getByTestId('header.map').click();
  const map = page.getByTestId('locations.map');
  // Opens a place first, so that the search box is then used while its sheet is in view.
  await map.getByTestId('place.marker.214').click();
  const sheet = page.getByTestId('placeDetailsView');
  await expect(sheet).toBeVisible();

  const search = page.getByTestId('locations.searchBox');
  await search.click();
  await search.fill('Naschmarkt');
  const found = page.getByTestId(/^locations\.listItem/);
  await expect(found).toHaveCount(1);
  await found.click();
  await expect(sheet).toContainText('Filiale Naschmarkt');

  await page.getByTestId('mapModal.toggle').click();
  // After the toggle, the same shop opens in placeDetailsOverlay, whereas the place above opened
  // in placeDetailsView.
  await found.click();
  await expect(page.getByTestId('placeDetailsOverlay')).toBeVisible();
  // One press may take away the place only: the result must still be there, which shows that the
  // map itself was not closed.
  await page.evaluate(() => globalThis.device?.back());
  await expect(sheet).toBeHidden();
  await expect(found).toBeVisible();
});

test('a guest who scans in a shop logs in first, and then sees the points there', async ({
  page,
}) => {
  // No loginAs here: the test begins as a guest and skips the login that the app offers at the
  // start.
  await page.goto('/');
  await page.getByText('Überspringen').click();
  await page.getByTestId('tabBarItem.Mehr').click();
  const folder = page.getByTestId('screen.subNavigation');
  for (const title of ['Schaufenster', 'Filialen', 'Eine Filiale']) {
    await folder.getByText(title, { exact: true }).click();
  }
  const points = page.getByTestId('place.points');
  await expect(points).toContainText('0');
  // A guest is asked to log in at this point. Afterwards the scan screen has to appear by itself,
  // without a second press.
  await page.getByTestId('place.scanReceipt').click();

  await page.getByText('Hier einloggen').click();
  await page.getByPlaceholder('Email').fill('anna@tesmar.example');
  await page.getByPlaceholder('Passwort').fill('Kipferl2024');
  await page.getByText('Einloggen', { exact: true }).click();
  await expect(page.getByText('Bitte den QR Code auf dem Beleg')).toBeVisible();
  await page.getByTestId('button.header.back').filter({ visible: true }).last().click();
  // The shop was opened as a guest and showed 0. Coming back to it, the points of the member must
  // have replaced that number.
  await expect(points).toContainText('134');
  const shop = page.getByTestId('screen.loyaltyPlaceDetails');
  await expect(shop.getByText('Filiale Hauptplatz Punkte: 50')).toBeVisible();
});

test('a further page of shops that fails can be tried again, and a search begins with its best match', async ({
  page,
  backend,
}) => {
  await openFinder(page);
  const places = page.getByTestId(/^place\.item\./);
  // The first page holds 20 shops and the second only two, so the full list has 22 and the next
  // request carries offset=20.
  await expect(places).toHaveCount(20);
  await backend.control('faults', [{ path: '/clients/*/locations/', status: 502, raw: 'down' }]);
  // Collected only from here on, after the first page has been loaded.
  const sent: string[] = [];
  page.on('request', (request) => sent.push(request.url()));
  await places.last().scrollIntoViewIfNeeded();
  const retry = page.getByText('Erneut versuchen').filter({ visible: true });
  await expect(retry).toBeVisible();
  // Scrolls away from the end and back to it while the error is shown. This must not send the
  // request again by itself.
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, -100);
  await page.mouse.wheel(0, 500);
  await backend.control('faults', []);
  await retry.click();
  await expect(places).toHaveCount(22);
  // One request that failed and one from the retry. A third would mean that the scrolling had
  // asked as well.
  expect(sent.filter((url) => url.includes('offset=20'))).toHaveLength(2);

  await page.getByTestId('locations.search').click();
  await page.getByTestId('locations.searchField').fill('Wien');
  await expect(places).toHaveCount(6);
  // The list was scrolled to its end before, so a new search has to bring it back to the top.
  await expect(places.first()).toBeInViewport();
});

test('a map stays where the member has moved it while a shop lies over it', async ({ page }) => {
  await openFinder(page);
  await page.getByTestId('locations.toggleMap').click();
  const map = page.getByTestId('locations.map');
  const pins = map.locator('img[src*="/map/"]');
  await expect(pins.first()).toBeAttached();
  const { width, height } = (await map.boundingBox())!;
  await map.click({ position: { x: width / 2, y: height / 2 - 15 } });
  const shop = page.getByTestId(/^place\.item\./).filter({ visible: true });
  await expect(shop).toBeVisible();
  // The wheel over the map changes its view, so the pins no longer stand where they did when it
  // opened.
  await page.mouse.move(195, 300);
  await page.mouse.wheel(0, 600);
  await waitForRest(page);
  // The rounded left edges of the pins stand for the view: if the map were set back on the return,
  // they would differ.
  const getPlaces = () =>
    pins.evaluateAll((all) => all.map((pin) => Math.round(pin.getBoundingClientRect().x)));
  const before = await getPlaces();

  await shop.click();
  await expect(page.getByText('Montag: 06:30-18:30')).toBeVisible();
  // Makes sure that the map was really covered; otherwise the comparison at the end would prove
  // nothing.
  await expect(map).toBeHidden();
  await waitForRest(page);
  await page.getByTestId('button.header.back').filter({ visible: true }).last().click();
  await expect(shop).toBeVisible();
  await waitForRest(page);
  expect(await getPlaces()).toEqual(before);
});

test("the phone's back button closes a shop's sheet before it leaves the list", async ({
  page,
}) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Mehr').click();
  for (const title of ['Schaufenster', 'Filialen', 'Schlichte Liste']) {
    await page.getByText(title, { exact: true }).filter({ visible: true }).first().click();
  }
  const shop = page.getByTestId('locations.listItem210');
  await shop.click();
  await expect(page.getByTestId('placeDetailsView')).toBeVisible();
  await page.evaluate(() => globalThis.device?.back());
  // The first press removes the sheet and leaves the list; only the second, below, leaves the list
  // too.
  await expect(page.getByTestId('placeDetailsView')).toHaveCount(0);
  await expect(shop).toBeVisible();
  await page.evaluate(() => globalThis.device?.back());
  await expect(shop).toBeHidden();
});

test('a map moves to the place that the keyboard has reached', async ({ page }) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Mehr').click();
  for (const title of ['Schaufenster', 'Inhalte', 'Orte', 'Karte']) {
    await page.getByText(title, { exact: true }).filter({ visible: true }).first().click();
  }
  // The class belongs to the pigeon-maps library, whose overlays hold the pins. Each is a button,
  // so the Tab key goes from one to the next.
  const pins = page.locator('.pigeon-click-block').getByRole('button');
  await pins.first().focus();
  await page.keyboard.press('Tab');
  await expect(pins.nth(1)).toBeFocused();
  await expect(pins.nth(1)).toBeInViewport();
  // The ground has moved with it.
  const { x, y } = (await pins.nth(1).boundingBox())!;
  // Looks at all elements under a point, since other layers can lie over the map's pictures. A
  // point outside the window gives an empty list and thus false, and the poll asks again.
  const isGround = ([left, top]: number[]) =>
    document.elementsFromPoint(left, top).some(({ tagName }) => tagName === 'IMG');
  // The point lies 60 pixels to the left of the pin's box and 60 above it, so the pin's own
  // picture can't be taken for the ground.
  await expect.poll(() => page.evaluate(isGround, [x - 60, y - 60])).toBe(true);
});
