/*
 * Feeds `getErrorMessage` and `getErrorTitle` the same failures and compares both results. They
 * differ where a failure brings its own message or texts about fields, which only the message
 * uses; the title comes from a known code or status, or else from the unexpected text.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { getErrorMessage, getErrorTitle } from './errorTexts';

/**
 * Values may be translation keys or plain texts: "Das Limit ist erreicht" has no translation and
 * so comes out as it is.
 */
const texts = {
  EMPTY_FIELDS: 'club.empty',
  LIMIT_REACHED: 'Das Limit ist erreicht',
  404: 'club.gone',
  UNEXPECTED_ERROR: 'club.unexpected',
};

beforeAll(() =>
  I18n.store({ en: { club: { empty: 'Leere Felder', gone: 'Weg', unexpected: 'Unerwartet' } } }),
);

const failed = (payload: object) => ({ type: 'resources/failed', payload });
/**
 * Status 400 is left out of `texts` on purpose of these cases: a listed status would win over the
 * code in the answer.
 */
const refused = (response: object) => failed({ status: 400, response });

// Each row holds a name, the failure, the message and the title. The numeric code 404 finds
// nothing, although `texts` has 404, because only strings count as codes in an answer. Each field
// text gets a leading space, so "Ungültig." and "Zu kurz." join to " Ungültig. Zu kurz.". A
// SyntaxError keeps its message to itself, as its name isn't "Error".
test.each<[string, unknown, string, string]>([
  ['a code', 'EMPTY_FIELDS', 'Leere Felder', 'Leere Felder'],
  ['an unknown code', 'WHATEVER', 'Unerwartet', 'Unerwartet'],
  [
    'a body with a text',
    { code: 'LIMIT_REACHED', message: 'Morgen wieder' },
    'Morgen wieder',
    'Das Limit ist erreicht',
  ],
  ['a status', failed({ status: 404, response: {} }), 'Weg', 'Weg'],
  ['the code of an answer', refused({ code: 'EMPTY_FIELDS' }), 'Leere Felder', 'Leere Felder'],
  [
    'the code in its data',
    refused({ data: { code: 'EMPTY_FIELDS' } }),
    'Leere Felder',
    'Leere Felder',
  ],
  ['a number as code', refused({ code: 404 }), 'Unerwartet', 'Unerwartet'],
  [
    'errors of fields',
    refused({ data: { email: ['Ungültig.', 'Zu kurz.'], address: [{ city: ['Fehlt.'] }] } }),
    ' Ungültig. Zu kurz. Fehlt.',
    'Unerwartet',
  ],
  [
    'records without texts of fields',
    refused({ data: { items: [{ code: 'invalid', message: 'Zu kurz' }, null, 'Falsch.'] } }),
    ' Falsch.',
    'Unerwartet',
  ],
  ['other data', refused({ data: { code: 'WHATEVER', wait: 3 } }), 'Unerwartet', 'Unerwartet'],
  ['no answer', new Error('Keine Verbindung'), 'Keine Verbindung', 'Unerwartet'],
  ['an answer cut short', new SyntaxError('Unterminated string'), 'Unerwartet', 'Unerwartet'],
  ['nothing at all', undefined, 'Unerwartet', 'Unerwartet'],
])('tells %s', (_, failure, message, title) => {
  expect(getErrorMessage(failure, texts)).toBe(message);
  expect(getErrorTitle(failure, texts)).toBe(title);
});
