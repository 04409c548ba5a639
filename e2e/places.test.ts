import { expect, test } from './fixtures';
import { loginAs } from './loginAs';

const VIENNA = { longitude: 16.3738, latitude: 48.2082 };

test('a member finds the nearest shop in the list, on the map and in a search', async ({
  page,
}) => {
  await page.addInitScript((position) => {
    if (window !== window.top) return;
    const device = JSON.parse(sessionStorage.getItem('device') ?? '{}');
    const permissions = { ...device.permissions, location: 'granted' };
    sessionStorage.setItem('device', JSON.stringify({ ...device, permissions, position }));
  }, VIENNA);
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Mehr').click();
  await page.getByText('Filialfinder').click();

  const places = page.getByTestId(/^place\.item\./);
  await expect(places.first()).toContainText('FILIALE LANDSTRASSE');

  await page.getByTestId('locations.search').click();
  await page.getByTestId('locations.searchField').fill('Naschmarkt');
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
  await map.click({ position: { x: width / 2, y: height / 2 - 15 } });
  await expect(places.filter({ visible: true })).toContainText('Filiale Naschmarkt');
});
