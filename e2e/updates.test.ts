import { expect, test } from './fixtures';

test('a newer script is offered once, and "Ja" starts the app with it', async ({ page }) => {
  await page.addInitScript(() => {
    if (sessionStorage.offered) return;
    sessionStorage.offered = 'yes';
    sessionStorage.device = JSON.stringify({ ...JSON.parse(sessionStorage.device), update: true });
  });
  await page.goto('/');
  const question = page.getByRole('alertdialog', { name: 'Neue Inhalte' });
  await expect(question).toBeVisible();

  const restart = page.waitForEvent('load');
  await question.getByRole('button', { name: 'Ja' }).click();
  await restart;
  await expect(page.getByText('Mehr').last()).toBeVisible();
  await expect(question).toBeHidden();
});
