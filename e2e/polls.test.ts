/*
 * Plays polls through from the first question to the result, and checks what is left on the stack
 * of screens afterwards. Answers are given by role or placeholder, and the vote is sent with the
 * last question. Links and pushes are fed in through the simulated device, also in the middle of a
 * poll, so that other screens lie above or below the questions. Delays at the backend keep a vote
 * under way long enough for a second press or a push to meet it.
 */
import { expect, test } from './fixtures';
import { loginAs } from './loginAs';
import { passDoublePress } from './pauses';

test('a member answers a poll, votes once and sees how it stands', async ({ page, backend }) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Umfragen').click();
  await page.getByText('Unser Winterbrot').click();
  await page.getByText('ERGEBNISSE ANZEIGEN').click();
  await expect(page.getByText('Kletzenbrot')).toBeVisible();
  await page.evaluate(() => device?.back());
  await page.getByText('Umfrage starten').click();

  const next = page.getByText('Nächste Frage');
  await next.click();
  await expect(page.getByTestId('alert.message')).toHaveText('Bitte genau eine Antwort auswählen!');
  await page.getByTestId('alert.button.0').click();
  await page.getByPlaceholder('Nach Antwort suchen ...').fill('KLETZ');
  // A list in toHaveText asks for exactly these elements, so all other answers must be gone. The
  // search ignores case: "KLETZ" finds "Kletzenbrot".
  await expect(page.getByRole('radio')).toHaveText(['Kletzenbrot']);
  await page.getByRole('radio').click();
  // The double press may only lead one question further; if both presses counted, 3/3 would be
  // shown.
  await next.dblclick();
  await expect(page.getByText('Frage: 2/3 [optional]')).toBeVisible();
  await page.getByRole('checkbox', { name: 'Butter' }).click();
  await next.click();
  await page.getByPlaceholder('Hier Antwort eingeben ...').fill('Mehr davon');

  // Holds the answer back for half a second, so that the second press comes while the first vote
  // is still under way.
  await backend.control('faults', [{ method: 'POST', path: '*/vote/', delay: 500 }]);
  await page.getByText('Voten').dblclick();
  await expect(page.getByTestId('alert.message')).toContainText('5 Punkte');
  const requests = (await backend.control('requests')) as { path: string; body?: unknown }[];
  // The list has a single body, so the double press has sent one vote. Chosen answers are sent
  // under their keys, while the free text is itself the key.
  expect(requests.filter(({ path }) => path.endsWith('/vote/')).map(({ body }) => body)).toEqual([
    { brot: { kletzen: 1 }, belag: { butter: 1 }, wunsch: { 'Mehr davon': 1 } },
  ]);

  await page.getByText('Weiter zum Ergebnis').click();
  await expect(page.getByText('Aktuelles Ergebnis')).toBeVisible();
  // The member's own answer stays larger than the others, which no later load may end.
  await page.waitForTimeout(1000);
  // The computed size is a text such as "20px"; parseFloat makes it the number 20, which can be
  // compared.
  const sizeOf = (name: string) =>
    page.getByText(name).evaluate((row) => Number.parseFloat(getComputedStyle(row).fontSize));
  expect(await sizeOf('Kletzenbrot')).toBeGreaterThan(await sizeOf('Maronibrot'));
  await page.getByText('Weiter', { exact: true }).click();
  // Starting again after the vote has to end in a message instead of the first question.
  await page.getByText('Umfrage starten').click();
  await expect(page.getByTestId('alert.message')).toHaveText(
    'An dieser Umfrage wurde bereits teilgenommen',
  );
  await page.getByTestId('alert.button.0').click();
  await page.getByTestId('button.header.back').filter({ visible: true }).click();
  await page.getByRole('tab', { name: 'Tesmar Club' }).click();
  await expect(page.getByText('1245 Punkte')).toBeVisible();
});

test('links lead from poll to poll, and a vote that began with one ends at its poll', async ({
  page,
  backend,
}) => {
  const follow = async (action: object) => {
    // The action travels as JSON in the query of the link. Its quotes and braces must be encoded;
    // a quote becomes %22.
    const data = encodeURIComponent(JSON.stringify(action));
    await passDoublePress(page);
    await page.evaluate((url) => device?.link(url), `${backend.url}/l?data=${data}`);
  };
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect(page.getByTestId('tabBarItem.Umfragen')).toBeVisible();
  await follow({ open_type: 'poll_details', poll_id: '301' });
  await expect(page.getByText('Unser Winterbrot')).toBeVisible();
  // The id is a number here and a text in the link before; both have to open their poll.
  await follow({ open_type: 'poll_details', poll_id: 302 });
  await expect(page.getByText('Kost und stimm ab')).toBeVisible();

  const screen = 'marivo.poll.PollQuestionScreen';
  // This link opens the questions directly, without a press on the poll's start button.
  await follow({ open_type: 'app_screen', screen, props: { pollId: '301' } });
  await page.getByRole('radio', { name: 'Maronibrot' }).click();
  // Going back in the middle brings up a question, and "Fortsetzen" must keep the poll and the
  // answer chosen so far.
  await page.evaluate(() => device?.back());
  await page.getByText('Fortsetzen').click();
  // The poll has three questions, so "Nächste Frage" comes twice. The second and third stay
  // without an answer, and the vote is still accepted.
  for (const name of ['Nächste Frage', 'Nächste Frage', 'Voten', 'Weiter zum Ergebnis']) {
    await page.getByText(name).click();
  }
  await expect(page.getByText('Aktuelles Ergebnis')).toBeVisible();
  await page.evaluate(() => device?.back());
  await expect(page.getByText('Unser Winterbrot')).toBeVisible();
  await page.getByTestId('button.header.back').filter({ visible: true }).click();
  await expect(page.getByTestId('tabBarItem.Umfragen')).toBeVisible();
});

test('who ends a poll over what a push has opened keeps the one and leaves the other', async ({
  page,
}) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Umfragen').click();
  await page.getByText('Unser Winterbrot').click();
  await page.getByText('Umfrage starten').click();
  // Asks to leave the poll but doesn't confirm yet, so the question is still open when the push
  // arrives.
  await page.getByText('Abbrechen').click();
  const message = page.getByTestId('screen.MessageDetail');
  await page.evaluate(() =>
    device?.push({
      notification: { title: 'Frische Krapfen' },
      data: { open_type: 'message_details', server_message_id: 'm-1' },
    }),
  );
  await page.getByText('Anzeigen', { exact: true }).click();
  await page.getByText('Beenden').click();
  // Ending the poll must take away the questions beneath the message, not the message on top.
  await expect(message).toBeVisible();
  await page.evaluate(() => device?.back());
  await expect(page.getByText('Umfrage starten')).toBeVisible();
  await expect(page.getByText('Nächste Frage')).toBeHidden();
});

test('a vote that counts below what a push has opened leaves no question behind', async ({
  page,
  backend,
}) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Umfragen').click();
  await page.getByText('Unser Winterbrot').click();
  await page.getByText('Umfrage starten').click();
  await page.getByRole('radio', { name: 'Maronibrot' }).click();
  const next = page.getByText('Nächste Frage');
  await next.click();
  await next.click();
  // The delay of 1.5 seconds gives the push time to open its message before the vote is answered.
  await backend.control('faults', [{ method: 'POST', path: '*/vote/', delay: 1500 }]);
  await page.getByText('Voten').click();
  const data = { open_type: 'message_details', server_message_id: 'm-1' };
  await page.evaluate((message) => device?.push(message, 'tapped'), { messageId: '1', data });
  await expect(page.getByTestId('screen.MessageDetail')).toBeVisible();
  await page.getByText('Weiter zum Ergebnis').click();
  await expect(page.getByText('Aktuelles Ergebnis')).toBeVisible();
  // The steps back show the order of the screens: the result, the message, then the poll's start,
  // with no question between them.
  await page.evaluate(() => device?.back());
  await expect(page.getByTestId('screen.MessageDetail')).toBeVisible();
  await page.evaluate(() => device?.back());
  await expect(page.getByText('Umfrage starten')).toBeVisible();
});
