/*
 * Sends the feedback form to a server that is told beforehand how to fail, and checks what the
 * member sees. The rule behind both tests: the text stays in the field until the form counts as
 * sent, and it counts once the server took it, even if the answer is unreadable or lost.
 */
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';

test('a form keeps what was entered when it can not be sent, and is sent once', async ({
  page,
  backend,
}) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Mehr').click();
  await page.getByText('Lob & Tadel an uns').click();
  await expect(page.getByTestId('input.name')).toHaveValue('Anna');

  const send = page.getByTestId('button.submit');
  const message = page.getByTestId('alert.message');
  const closeAlert = () => page.getByTestId('alert.button.0').click();
  await send.click();
  await expect(message).toHaveText('Es sind nicht alle benötigten Felder ausgefüllt.');
  await closeAlert();

  const path = '/customer-relationships/*/forms/*';
  await page.getByTestId('input.text').fill('Das Brot war großartig!');
  await backend.control('faults', [{ method: 'POST', path, status: 500, times: 1 }]);
  await send.click();
  await expect(message).toHaveText('Unerwarteter Fehler.');
  await closeAlert();
  await expect(page.getByTestId('input.text')).toHaveValue('Das Brot war großartig!');

  // Taken is taken, whatever the answer says.
  await backend.control('faults', [{ method: 'POST', path, status: 201, raw: 'Danke!' }]);
  await send.click();
  await expect(message).toHaveText('Das Formular wurde erfolgreich gesendet');
  await closeAlert();

  // The success before has emptied the field, so it is filled again. The delay keeps the first
  // request open while the second click of the pair arrives.
  await page.getByTestId('input.text').fill('Das Brot war großartig!');
  await backend.control('faults', [{ method: 'POST', path, delay: 500 }]);
  await send.dblclick();
  await expect(message).toHaveText('Das Formular wurde erfolgreich gesendet');
  await closeAlert();
  await expect(page.getByTestId('input.text')).toHaveValue('');
  const sent = page.getByText(/\d\d:\d\d:\d\d$/);
  // Each form sent shows up as an entry that ends in a time, such as 12:05:09. A double click that
  // sent two forms would make this four.
  await expect(sent).toHaveCount(3);
  await sent.first().click();
  await expect(page.getByText('Nachricht: Das Brot war großartig!')).toBeVisible();
});

test('a form whose answer is lost counts, and one without any answer says where to look', async ({
  page,
  backend,
}) => {
  const post = { method: 'POST', path: '/customer-relationships/*/forms/*' };
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Mehr').click();
  await page.getByText('Lob & Tadel an uns').click();
  const text = page.getByTestId('input.text');
  const send = async (fault: object) => {
    await backend.control('faults', [{ ...post, ...fault }]);
    await text.fill('Das Brot war großartig!');
    await page.getByTestId('button.submit').click();
  };
  await send({ lost: true });
  await expect(page.getByTestId('alert.message')).toHaveText(/erfolgreich gesendet/);
  await page.getByTestId('alert.button.0').click();
  // Here no answer comes at all, so the app can't know whether the form arrived: it points to the
  // list and keeps the text for another try.
  await send({ drop: true });
  await expect(page.getByTestId('alert.message')).toHaveText(/Schau bitte in die Liste/);
  await page.getByTestId('alert.button.0').click();
  await expect(text).toHaveValue('Das Brot war großartig!');
});
