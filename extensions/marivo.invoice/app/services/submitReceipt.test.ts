/*
 * Checks what uploadReceipt and archiveReceipt tell the member, and how they leave the screen, for
 * different answers of the backend. Each test queues responses on the shared `send` mock, which
 * stands in for `fetch`, dispatches a thunk on a fresh store and reads the alert through getAlert.
 * That helper also presses the button, so a check that the screen is still open has to come before
 * it. The expected texts are the German ones from de.ts.
 */
import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import { reducer } from '../state/reducer';
import { de } from '../translations/de';
import { archiveReceipt, uploadReceipt } from './submitReceipt';

const photo = { image: 'AAAA' };
/**
 * Builds a response whose content type follows the body: an object is sent as JSON, a string goes
 * out untouched as HTML. That covers an empty body and an error page that is no JSON.
 */
const answer = (status: number, body: unknown) =>
  new Response(typeof body === 'string' ? body : JSON.stringify(body), {
    status,
    headers: { 'Content-Type': typeof body === 'string' ? 'text/html' : 'application/json' },
  });

const send = jest.fn();
const exit = jest.fn();
const stay = jest.fn();
/**
 * The two callbacks that the thunks get: `exit` leaves the screen, `stay` keeps it open after a
 * photo that was not sent.
 */
const ways = { exit, stay };
/**
 * Returns title and message of the first alert and, on the way, presses its first button, so
 * calling it twice would run the handler twice. It throws when no alert was shown, which fails the
 * test.
 */
const getAlert = () => {
  const [[title, message, buttons]] = jest.mocked(Alert.alert).mock.calls;
  buttons?.[0].onPress?.();
  return [title, message];
};

let dispatch: AppDispatch;
beforeEach(() => {
  // The reducer is mounted under `ext()`, the same key that the selectors in receipts.ts read
  // their slice from.
  dispatch = createAppStore({ token: 'a', extensions: { [ext()]: { reducer } } })
    .dispatch as AppDispatch;
  I18n.store({ de });
  globalThis.fetch = send;
  // The mocks live as long as the module, so calls and queued responses of one test would
  // otherwise leak into the next.
  send.mockReset();
  exit.mockReset();
  stay.mockReset();
  jest.spyOn(Alert, 'alert').mockReturnValue(undefined);
});
afterEach(() => jest.restoreAllMocks());

/**
 * In seconds, like the `wait` of a throttled answer. The case below adds 7384 = 2 × 3600 + 3 × 60
 * + 4, which has to appear as 1 day and 02:03:04.
 */
const DAY = 86_400;

// The columns are the case name, the response, the title, a pattern for the message, and the
// arguments that `exit` must get. Only the rewarded case expects `true`, which loads the points
// anew. The refusal with ALREADY_REDEEMED expects the general error text, because uploadReceipt
// passes on neither code nor message of such an answer.
test.each<[string, Response, string, RegExp, unknown[]]>([
  ['accepted', answer(201, {}), 'Danke', /erfolgreich hochgeladen/, []],
  ['accepted as K-17', answer(201, { code: 'K-17' }), 'Danke', /erfolgreich hochgeladen/, []],
  ['accepted without a word', answer(201, ''), 'Danke', /erfolgreich hochgeladen/, []],
  [
    'rewarded',
    answer(200, { actions: { a: { b: { message: 'Krapfen!' } } } }),
    'Info',
    /^Kra/,
    [true],
  ],
  ['not confirmed', answer(200, {}), 'Fehler', /unerwarteter Fehler/, []],
  ['refused', answer(400, { code: 'ALREADY_REDEEMED' }), 'Fehler', /unerwarteter Fehler/, []],
  [
    'one too many',
    answer(429, { code: 'RECEIPT_THROTTLE_LIMIT_REACHED', wait: DAY + 7384 }),
    'Limit erreicht',
    /in 1 Tag und 02:03:04 Stunden/,
    [],
  ],
  ['too large', answer(413, '<h1>Too large</h1>'), 'Fehler', /unerwarteter Fehler/, []],
])('a photo that was %s', async (_case, result, title, message, exitWith) => {
  send.mockResolvedValue(result);
  await dispatch(uploadReceipt(photo, '', 2, ways));
  // The screen may close only once the member has pressed the button, which getAlert does on the
  // next line.
  expect(exit).not.toHaveBeenCalled();
  expect(getAlert()).toEqual([title, expect.stringMatching(message)]);
  // Compares the whole list of calls, so a second `exit` would fail as well; `[[]]` means one call
  // without arguments.
  expect(exit.mock.calls).toEqual([exitWith]);
  // The empty user message becomes undefined and JSON leaves it out, so only the photo and the
  // product count remain in the body.
  expect(JSON.parse(send.mock.calls[0][1].body)).toEqual({ ...photo, product_count: 2 });
});

test('a photo counts as archived only when the backend has taken it', async () => {
  // Responses are used up in order: the first try is refused with 413, the second is accepted.
  send.mockResolvedValueOnce(answer(413, {})).mockResolvedValueOnce(answer(201, { code: 'K-17' }));
  await dispatch(archiveReceipt(photo, ways));
  expect(exit).not.toHaveBeenCalled();
  expect(getAlert()[0]).toBe('Fehler');
  await dispatch(archiveReceipt(photo, ways));
  // One exit comes from the button of the failure alert, the other directly from the accepted
  // upload. The alert count stays at 1 because archiving tells nothing on success.
  expect(exit).toHaveBeenCalledTimes(2);
  expect(Alert.alert).toHaveBeenCalledTimes(1);
});
