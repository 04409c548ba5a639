/*
 * Checks what a link or push may hand to a screen and which screens it may name. The expected
 * record lists everything that survives, so a param let through by mistake fails the row.
 */
import { acceptOutsideParams, isOpenToOutside } from './outsideTargets';

const url = 'https://a.example';
const event = { id: '1', name: 'Brotfest' };

// An ordinary screen keeps plain values and the records it draws. A web view accepts three names,
// each with its own type: the address given as an object is dropped, and so is the event that
// other screens accept.
test.each<[string, unknown, object]>([
  [
    'test.Any',
    { id: 5, isContest: true, ids: ['1', '2'], event },
    { id: 5, isContest: true, ids: ['1', '2'], event },
  ],
  ['test.Any', { shortcut: { settings: {} }, model: { html_layout: url }, components: [{}] }, {}],
  ['test.Any', { ignoreLoginProtection: true, addAuthHeaderToBuyLink: true }, {}],
  ['test.Any', { canGoBack: false, onClose: 'a text' }, {}],
  // It would speak in the club's name, with a button that leads anywhere.
  ['test.Any', { message: { message: { title: 'Dein Konto ist gesperrt' } } }, {}],
  ['test.Any', { state: { routes: [] }, screen: 'a.b', params: {} }, {}],
  [
    'a.web-view.Any',
    { url, title: 'A', showNavigationToolbar: false },
    { url, title: 'A', showNavigationToolbar: false },
  ],
  [
    'a.web-view.Any',
    { url: { uri: url, headers: {} }, webViewProps: {}, forwardAuthHeader: true, event },
    {},
  ],
  ['test.Any', 'not JSON', {}],
  ['test.Any', [event], {}],
  ['test.Any', null, {}],
])('%s gets of %j only %j', (screen, params, accepted) => {
  expect(acceptOutsideParams(params, screen)).toEqual(accepted);
});

test('a link brings no record of its own, whose buttons would lead anywhere', () => {
  const product = { name: 'Brot für alle', buyUrl: url };
  const shop = { value: '201' };
  // The last argument marks a link. A push could bring the product; here only the shop and the
  // plain id remain.
  expect(acceptOutsideParams({ product, shop, id: 5 }, 'test.Any', true)).toEqual({ shop, id: 5 });
});

test.each([
  ['marivo.auth.MagicLinkModal', false],
  ['marivo.auth.OTPScreen', false],
  ['marivo.auth.SelectLanguageScreen', true],
])('%s is open to links and pushes: %s', (screen, isOpen) => {
  expect(isOpenToOutside(screen)).toBe(isOpen);
});
