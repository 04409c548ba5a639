import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';

/** What pushes, links, banners and buttons carry to name their target. */
const actions = {
  page: { open_type: 'web_view', url: '{W}/links.html' },
  screen: { open_type: 'app_screen', screen: 'trellik.i18n.SelectLanguageScreen' },
  rating: { open_type: 'user_rating', shop_id: '1' },
  store: { open_type: 'appstore_rating' },
  tab: { open_type: 'app_screen', shortcut_ids: ['5e5f58ffaa3aedec6b3679cc'] },
  modal: { open_type: 'modal_screen', screen: 'marivo.pelnova.OfflineModeScreen' },
};

const press = (page: Page, title: string) =>
  page.getByText(title, { exact: true }).filter({ visible: true }).click();
const goBack = (page: Page) =>
  page.getByTestId('button.header.back').filter({ visible: true }).last().click();

async function openTargets(page: Page) {
  await page.getByTestId('tabBarItem.Mehr').click();
  for (const title of ['Schaufenster', 'Club', 'Vitrine']) await press(page, title);
}

test('a target opens as a page, a screen, a sheet, a tab or a modal', async ({ page, backend }) => {
  const components = Object.entries(actions).map(([text, action]) => ({
    name: 'ButtonComponent',
    props: { text, action },
  }));
  const screens = { vitrine: { components } };
  await backend.control('settings', { patch: { extensions: { navigation: { screens } } } });
  await loginAs(page, 'anna');
  await page.goto('/');
  await openTargets(page);

  await press(page, 'page');
  await expect(page.frameLocator('iframe').getByText('Womit können wir dir helfen?')).toBeVisible();
  await goBack(page);
  await press(page, 'screen');
  await expect(page.getByText('English (United States)')).toBeVisible();
  await goBack(page);
  await press(page, 'rating');
  await expect(page.getByText('Hier Bewertung auswählen ...')).toBeVisible();
  await goBack(page);

  await press(page, 'store');
  const question = page.getByText('Gefällt Ihnen die App?');
  await expect(question).toBeVisible();
  await press(page, 'Überspringen');
  await expect(question).toBeHidden();

  await press(page, 'tab');
  await expect(page.getByRole('tab', { selected: true })).toHaveText('Umfragen');
  await openTargets(page);
  await press(page, 'modal');
  await expect(page.getByText('Internetverbindung benötigt')).toBeVisible();
});
