/*
 * Follows the mark for new messages on the tab and on the inbox entry. Both tests let the app
 * store what it has seen, then have the backend report changed messages and reload, so that the
 * mark comes from the difference between the two. One clears it by opening the list, the other by
 * opening the message from its push.
 */
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';

test('a new message marks the inbox and its tab until the member looks', async ({
  page,
  backend,
}) => {
  const more = page.getByTestId('tabBarItem.Mehr');
  const badges = page.getByTestId('notificationBadge').filter({ visible: true });
  await loginAs(page, 'anna');
  await page.goto('/');
  await more.click();
  await expect(badges).toHaveCount(0);
  // What was seen is kept a moment after the last change.
  await page.waitForFunction(() => JSON.stringify(localStorage).includes('hasBadge'));

  await backend.control('member/anna', { changedResources: ['messages'] });
  await page.reload();
  await expect(more.getByTestId('notificationBadge')).toBeVisible();
  await more.click();
  // Two marks once the tab is open: one on the tab itself and one on the inbox entry.
  await expect(badges).toHaveCount(2);
  await page.getByText('Deine aktuellen Nachrichten').click();
  await expect(page.getByTestId('screen.MessageList')).toBeVisible();
  // Read only after the list is on screen, as the request that marks everything as read belongs to
  // that visit.
  const requests = (await backend.control('requests')) as { path: string }[];
  expect(requests.some(({ path }) => path.endsWith('/messaging/mark-all-read/'))).toBe(true);
  await page.getByTestId('button.header.back').filter({ visible: true }).last().click();
  await expect(page.getByText('Filialfinder')).toBeVisible();
  await expect(badges).toHaveCount(0);
});

test('a message that was read behind its push leaves no badge', async ({ page, backend }) => {
  const badge = page.getByTestId('tabBarItem.Mehr').getByTestId('notificationBadge');
  await loginAs(page, 'anna');
  await page.goto('/');
  // Without a stored state the reload would have nothing to compare the changed messages with.
  await page.waitForFunction(() => JSON.stringify(localStorage).includes('hasBadge'));
  await backend.control('member/anna', { changedResources: ['messages'] });
  await page.reload();
  await expect(badge).toBeVisible();
  await page.evaluate(() =>
    globalThis.device?.push({
      notification: { title: 'Frische Krapfen' },
      data: { open_type: 'message_details', server_message_id: 'm-1' },
      messageId: 'push-1',
    }),
  );
  // The dialog is found by its accessible name, which has to be the title of the notification.
  const alert = page.getByRole('alertdialog', { name: 'Frische Krapfen' });
  await alert.getByRole('button', { name: 'Anzeigen' }).click();
  await expect(page.getByTestId('screen.MessageDetail')).toBeVisible();
  await page.evaluate(() => globalThis.device?.back());
  await expect(page.getByText('Anna Berger')).toBeVisible();
  await expect(badge).toBeHidden();
});
