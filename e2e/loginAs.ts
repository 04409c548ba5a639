import type { Page } from '@playwright/test';

/** Opens the app with a member logged in. A logout in the test holds: the session is given once. */
export async function loginAs(page: Page, member: string) {
  await page.addInitScript((token) => {
    if (sessionStorage.getItem('session-given')) return;
    sessionStorage.setItem('session-given', 'yes');
    localStorage.setItem('app-101:marivo.auth.session', JSON.stringify({ access_token: token }));
  }, `demo-${member}`);
}
