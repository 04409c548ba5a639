import { expect, test } from './fixtures';
import { loginAs } from './loginAs';

test('a push shows in front and leads to what it is about', async ({ page, backend }) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect(page.getByTestId('tabBarItem.Mehr')).toBeVisible();
  await page.evaluate(() =>
    globalThis.device?.push({
      notification: { title: 'Frische Krapfen' },
      data: { open_type: 'message_details', server_message_id: 'm-1' },
      messageId: 'push-1',
    }),
  );
  const alert = page.getByRole('alertdialog', { name: 'Frische Krapfen' });
  await alert.getByRole('button', { name: 'Anzeigen' }).click();
  await expect(page.getByTestId('screen.MessageDetail')).toBeVisible();
  const events = ((await backend.control('requests')) as { path: string }[]).filter(({ path }) =>
    path.endsWith('/messaging/message-event/'),
  );
  expect(events.length).toBeGreaterThan(0);
});

test('a link opens its target while the app runs', async ({ page, backend }) => {
  await loginAs(page, 'anna');
  const payload = encodeURIComponent(JSON.stringify({ open_type: 'message_details' }));
  await page.goto('/');
  await expect(page.getByTestId('tabBarItem.Mehr')).toBeVisible();
  await page.evaluate((url) => globalThis.device?.link(url), `${backend.url}/l?data=${payload}`);
  await expect(page.getByTestId('screen.MessageList')).toBeVisible();
  await expect(page.getByText('Frisch aus dem Ofen')).toBeVisible();
});
