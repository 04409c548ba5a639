import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';

interface Target {
  payload: Record<string, string>;
  shows: (page: Page) => Locator;
  /** What leads back; the header's button by default. */
  leave?: (page: Page) => Locator;
}

const text = (content: string) => (page: Page) => page.getByText(content).first();
const back = (page: Page) =>
  page.getByTestId('button.header.back').filter({ visible: true }).last();

const getTargets = (backendUrl: string): Target[] => [
  {
    payload: { open_type: 'web_view', url: `${backendUrl}/web/links.html` },
    shows: (page) => page.frameLocator('iframe').getByText('Womit können wir dir helfen?'),
  },
  {
    payload: { open_type: 'app_screen', screen: 'trellik.i18n.SelectLanguageScreen' },
    shows: text('English (United States)'),
  },
  {
    payload: { open_type: 'message_details' },
    shows: (page) => page.getByTestId('screen.MessageList'),
  },
  {
    payload: { open_type: 'location_details', place_id: '201' },
    shows: (page) => page.getByText(/^FILIALE HAUPTPLATZ$/),
  },
  {
    payload: { open_type: 'user_rating', shop_id: '1' },
    shows: text('Hier Bewertung auswählen ...'),
  },
  {
    payload: { open_type: 'appstore_rating' },
    shows: text('Gefällt Ihnen die App?'),
    leave: text('Überspringen'),
  },
  {
    payload: { open_type: 'app_screen', shortcut_ids: '["5e5f58ffaa3aedec6b3679cc"]' },
    shows: (page) => page.getByRole('tab', { name: 'Umfragen', selected: true }),
    leave: (page) => page.getByTestId('tabBarItem.Mehr'),
  },
  {
    payload: { open_type: 'modal_screen', screen: 'marivo.pelnova.OfflineModeScreen' },
    shows: text('Internetverbindung benötigt'),
  },
];

const ways = {
  push: (page: Page, data: Target['payload']) =>
    page.evaluate((message) => globalThis.device?.push(message, 'tapped'), {
      data,
      messageId: JSON.stringify(data),
    }),
  link: (page: Page, data: Target['payload'], backendUrl: string) =>
    page.evaluate(
      (url) => globalThis.device?.link(url),
      `${backendUrl}/l?data=${encodeURIComponent(JSON.stringify(data))}`,
    ),
};

for (const [way, send] of Object.entries(ways)) {
  test(`a ${way} opens pages, screens, sheets, tabs and modals`, async ({ page, backend }) => {
    await loginAs(page, 'anna');
    await page.goto('/');
    await page.getByTestId('tabBarItem.Mehr').click();
    for (const { payload, shows, leave = back } of getTargets(backend.url)) {
      await send(page, payload, backend.url);
      await expect(shows(page)).toBeVisible();
      if (payload.open_type === 'modal_screen') break;
      await leave(page).click();
      await expect(shows(page)).toBeHidden();
      await page.waitForTimeout(400); // sooner, the next one counts as a double tap
    }
  });
}
