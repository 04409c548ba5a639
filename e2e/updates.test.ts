/*
 * Starts the app with both a push and a waiting update, accepts the update and expects the push's
 * target again after the restart, this time without the question.
 */
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';

test('a newer script is offered once, and "Ja" starts the app with it, where the member was led', async ({
  page,
}) => {
  await page.addInitScript(() => {
    // The script runs on each load, but `sessionStorage` outlives the restart, so this mark keeps
    // the update from being offered anew.
    if (sessionStorage.offered) return;
    sessionStorage.offered = 'yes';
    const initialPush = {
      data: { open_type: 'reward_details', reward_id: '1001' },
      messageId: 'p',
    };
    const device = { ...JSON.parse(sessionStorage.device), update: true, initialPush };
    sessionStorage.device = JSON.stringify(device);
  });
  await loginAs(page, 'anna');
  await page.goto('/');
  const target = page.getByText('Buttrig, blättrig').first();
  await expect(target).toBeVisible();
  const question = page.getByRole('alertdialog', { name: 'Neue Inhalte' });
  await expect(question).toBeVisible();

  const restart = page.waitForEvent('load');
  await question.getByRole('button', { name: 'Ja' }).click();
  await restart;
  await expect(target).toBeVisible();
  await expect(question).toBeHidden();
});
