import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import { de as pelnova } from '~/extensions/marivo.pelnova/app/translations/de';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Alert } from '~/platform/kit';
import { de } from '../translations/de';
import { archiveReceipt, uploadReceipt } from './submitReceipt';

const photo = { image: 'AAAA' };
const answer = (status: number, body: unknown) =>
  new Response(typeof body === 'string' ? body : JSON.stringify(body), {
    status,
    headers: { 'Content-Type': typeof body === 'string' ? 'text/html' : 'application/json' },
  });

const send = jest.fn();
const exit = jest.fn();
const getAlert = () => {
  const [[title, message, buttons]] = jest.mocked(Alert.alert).mock.calls;
  buttons?.[0].onPress?.();
  return [title, message];
};

beforeEach(() => {
  createAppStore({ token: 'a' });
  I18n.store({ de });
  I18n.store({ de: pelnova });
  globalThis.fetch = send;
  send.mockReset();
  exit.mockReset();
  jest.spyOn(Alert, 'alert').mockReturnValue(undefined);
});
afterEach(() => jest.restoreAllMocks());

const DAY = 86_400;

test.each<[string, Response | Error, string, RegExp, unknown[]]>([
  ['accepted', answer(201, {}), 'Danke', /erfolgreich hochgeladen/, []],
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
  ['unanswered', answer(502, '<h1>Bad gateway</h1>'), 'Keine Antwort', /ob dein Foto/, []],
  ['cut off', new Error(), 'Keine Antwort', /ob dein Foto/, []],
])('a photo that was %s', async (_case, result, title, message, exitWith) => {
  send.mockImplementation(async () => {
    if (result instanceof Error) throw result;
    return result;
  });
  await uploadReceipt(photo, '', 2, exit);
  expect(exit).not.toHaveBeenCalled();
  expect(getAlert()).toEqual([title, expect.stringMatching(message)]);
  expect(exit.mock.calls).toEqual([exitWith]);
  expect(JSON.parse(send.mock.calls[0][1].body)).toEqual({ ...photo, product_count: 2 });
});

test('without a network nothing is sent, and the member is told so', async () => {
  device?.set({ online: false });
  await uploadReceipt(photo, '', 2, exit);
  device?.set({ online: true });
  expect(send).not.toHaveBeenCalled();
  expect(getAlert()).toEqual(['Fehler', expect.stringContaining('networkErrorMessage')]);
});

test('a photo counts as archived only when the backend has taken it', async () => {
  send.mockResolvedValueOnce(answer(413, {})).mockResolvedValueOnce(answer(201, {}));
  await archiveReceipt(photo, exit);
  expect(exit).not.toHaveBeenCalled();
  expect(getAlert()[0]).toBe('Fehler');
  await archiveReceipt(photo, exit);
  expect(exit).toHaveBeenCalledTimes(2);
  expect(Alert.alert).toHaveBeenCalledTimes(1);
});
