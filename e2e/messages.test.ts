/*
 * Checks how pushes and links reach the inbox, and how messages are deleted from it. `loginAs`
 * prepares a session before the page loads; then `globalThis.device` plays the phone inside the
 * page, while `backend.control` changes or reads the server's side. Tests that push or link first
 * wait for something of the logged-in app, as a loaded page alone doesn't mean that the app is
 * ready to listen.
 */
import { createMessages } from '~/backend/data/messages';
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
  // Opening the message must also be reported to the backend. How often is left open, so at least
  // one report is enough.
  const events = ((await backend.control('requests')) as { path: string }[]).filter(({ path }) =>
    path.endsWith('/messaging/message-event/'),
  );
  expect(events.length).toBeGreaterThan(0);
});

test('a link opens its target while the app runs', async ({ page, backend }) => {
  await loginAs(page, 'anna');
  // Without a `server_message_id` there is no single message to show, so the same `open_type`
  // leads to the list instead.
  const payload = encodeURIComponent(JSON.stringify({ open_type: 'message_details' }));
  await page.goto('/');
  await expect(page.getByTestId('tabBarItem.Mehr')).toBeVisible();
  await page.evaluate((url) => globalThis.device?.link(url), `${backend.url}/l?data=${payload}`);
  await expect(page.getByTestId('screen.MessageList')).toBeVisible();
  await expect(page.getByText('Frisch aus dem Ofen')).toBeVisible();
});

test('a message drawn aside can be deleted, and comes back when that fails', async ({
  page,
  backend,
}) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Mehr').click();
  await page.getByText('Deine aktuellen Nachrichten').click();
  const message = page.getByText('Frisch aus dem Ofen');
  const remove = async () => {
    // Hovering scrolls the row into view and waits until it stands still; measured earlier, the
    // position could be out of date by the time the mouse goes down.
    await message.hover();
    const { x, y } = (await message.boundingBox())!;
    await page.mouse.move(x + 200, y + 5);
    await page.mouse.down();
    // Draws the row 200 pixels to the left. The steps send moves in between, as a finger would,
    // where a single jump might not be taken for a drag.
    await page.mouse.move(x, y + 5, { steps: 10 });
    await page.mouse.up();
    const button = page.getByTestId('message.delete').first();
    // As high as the row with its title, text and date.
    expect((await button.boundingBox())!.height).toBeGreaterThan(100);
    await button.click();
  };

  // Deleting goes out as a PATCH, so the inbox can still be read while this fault makes the
  // deletion fail.
  await backend.control('faults', [{ method: 'PATCH', path: '/messaging/*', status: 500 }]);
  await remove();
  await expect(page.getByTestId('alert.message')).toContainText('Beim Löschen der Nachricht');
  await page.getByTestId('alert.button.0').click();
  await expect(message).toBeVisible();

  // The list given replaces the former one, so an empty list ends the fault.
  await backend.control('faults', []);
  await remove();
  await expect(message).toBeHidden();
  await page.reload();
  await page.getByTestId('tabBarItem.Mehr').click();
  await page.getByText('Deine aktuellen Nachrichten').click();
  // Waits for the other message first: before the inbox has loaded, the deleted one would count as
  // hidden in any case.
  await expect(page.getByText('Ein Kipferl wartet auf dich')).toBeVisible();
  await expect(message).toBeHidden();
});

test('a push that brings points congratulates in front, and nothing when it is tapped', async ({
  page,
}) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect(page.getByText('Anna Berger')).toBeVisible();
  const congratulate = (messageId: string, how: 'foreground' | 'tapped') =>
    page.evaluate(
      ([id, way]) => {
        // The points are given as text, since the data of a push holds strings.
        const data = { action: 'open_congrats_modal', loyalty_points: '25' };
        // The array reaches the page typed as plain strings, so the cast gives `way` back its two
        // allowed values.
        globalThis.device?.push({ data, messageId: id }, way as typeof how);
      },
      [messageId, how],
    );
  // The tapped push goes first and must stay silent. If it congratulated too, the text could be
  // found twice, which the check below refuses.
  await congratulate('a', 'tapped');
  await congratulate('b', 'foreground');
  await expect(page.getByText(/25 Punkte/)).toBeVisible();
});

test('an inbox that is emptied says so', async ({ page }) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Mehr').click();
  await page.getByText('Deine aktuellen Nachrichten').click();
  await expect(page.getByText('Frisch aus dem Ofen')).toBeVisible();
  await page.getByText('Alle löschen').click();
  // The second button confirms; an alert with a single button is closed by `alert.button.0`.
  await page.getByTestId('alert.button.1').click();
  await expect(page.getByText('Es wurden noch keine Nachrichten versendet')).toBeVisible();
});

test('a push renews the open inbox', async ({ page, backend }) => {
  await loginAs(page, 'nora');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Mehr').click();
  await page.getByText('Deine aktuellen Nachrichten').click();
  await expect(page.getByText('Es wurden noch keine Nachrichten versendet')).toBeVisible();
  // The open inbox knows nothing of these messages until the push arrives. Closing the dialog
  // instead of following it shows that the list renews itself in place.
  await backend.control('member/nora', { messages: createMessages() });
  const notification = { title: 'Frisch aus dem Ofen' };
  await page.evaluate((given) => globalThis.device?.push({ notification: given }), notification);
  await page.getByRole('alertdialog').getByRole('button', { name: 'Schließen' }).click();
  await expect(page.getByText('Ein Kipferl wartet auf dich')).toBeVisible();
});
