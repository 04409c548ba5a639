import type { Page } from '@playwright/test';
import { client } from '~/config/client';

/** Opens the app with a member logged in. A logout in the test holds: the session is given once. */
export async function loginAs(page: Page, member: string) {
  const session = { key: `app-${client.appId}:marivo.auth.session`, token: `demo-${member}` };
  await page.addInitScript(({ key, token }) => {
    // Pages in sandboxed frames have no storage.
    if (window !== window.top || sessionStorage.getItem('session-given')) return;
    sessionStorage.setItem('session-given', 'yes');
    localStorage.setItem(key, JSON.stringify({ access_token: token }));
  }, session);
}

/** Logs a guest in as members do, from a screen that offers it. */
export async function logIn(page: Page, member: string) {
  await page.getByText('Hier einloggen').filter({ visible: true }).click();
  await page.getByTestId('auth.input.email').fill(`${member}@tesmar.example`);
  await page.getByTestId('auth.input.password').fill('Kipferl2024');
  await page.getByTestId('auth.input.login').click();
}
