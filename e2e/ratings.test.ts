/*
 * Checks that a visit can be rated a single time. A tapped push opens the rating for one receipt,
 * a send without stars is refused, a double press leads to one request, and a second push for the
 * same receipt ends in a refusal. Both rounds use `openRating` and `choose`, and the second relies
 * on the rating given in the first.
 */
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';

test('a visit is rated once, however often the button is pressed', async ({ page, backend }) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect(page.getByTestId('tabBarItem.Mehr')).toBeVisible();
  const openRating = (messageId: string) =>
    page.evaluate(
      (id) =>
        globalThis.device?.push(
          {
            data: { open_type: 'user_rating', shop_id: '201', receipt_id: 'r-1' },
            messageId: id,
          },
          'tapped',
        ),
      messageId,
    );
  const send = page.getByText('Bewerten', { exact: true });
  const message = page.getByTestId('alert.message');
  const closeAlert = () => page.getByTestId('alert.button.0').click();
  const choose = async () => {
    await page.getByText('Hier Bewertung auswählen ...').click();
    await page.getByText('Sehr gut').click();
  };

  await openRating('push-1');
  await send.click();
  await expect(message).toHaveText('Wähle vorher eine Bewertung zwischen 1 und 5 Sterne');
  await closeAlert();
  await choose();
  // The delay keeps the first POST unanswered while the second click of the double press lands, so
  // a missing guard would show up as a second entry in `sent`.
  await backend.control('faults', [{ method: 'POST', path: '*/ratings/', delay: 500 }]);
  await send.dblclick();
  await expect(page.getByText('Auf Google bewerten')).toBeVisible();
  const requests = (await backend.control('requests')) as { path: string; body?: object }[];
  const sent = requests.filter(({ path }) => path.endsWith('/ratings/'));
  expect(sent.map(({ body }) => body)).toMatchObject([
    { score: 5, shop: '201', receipt_id: 'r-1' },
  ]);
  await page.getByText('Später').click();
  await expect(page.getByTestId('tabBarItem.Mehr')).toBeVisible();

  await openRating('push-2');
  await choose();
  await send.click();
  await expect(message).toHaveText('Die Bewertung wurde bereits abgegeben');
});
