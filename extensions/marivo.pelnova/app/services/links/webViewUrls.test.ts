/*
 * Checks which addresses receive the login placeholder and how the placeholders of an address are
 * filled. A fake app supplies the loaded extensions and a German locale, and console.warn is
 * replaced by a spy, so the tests can also look at what is reported. Expected addresses are built
 * from the same token constant that the patterns are tried with.
 */
import { keepApp } from '~/extensions/trellik.state/app/getApp';
import { addTokenPlaceholderOnWhiteListMatch, resolveUrlPlaceholders } from './webViewUrls';

const withExtensions = (...names: string[]) =>
  keepApp({
    // An empty object per name is enough, because the code under test only asks whether the
    // extension is there.
    getExtensions: () => Object.fromEntries(names.map((name) => [name, {}])),
    getStore: () => ({ getState: () => ({ 'trellik.i18n': { selectedLocale: 'de' } }) }),
  } as never);

const TOKEN = '{{externalToken}}';
const HOST = 'club\\.example';

let warn: jest.SpyInstance;
beforeEach(() => {
  warn = jest.spyOn(console, 'warn').mockImplementation();
});

test.each([
  ['https://club.example', HOST, '?'],
  ['https://shop.club.example/a?b=1', HOST, '&'],
  ['https://CLUB.example/a', 'CLUB\\.example', '?'],
  ['https://club.example/member/7', 'club\\.example/member', '?'],
  ['https://club.example/a', ['other\\.example', HOST], '?'],
  ['https://anywhere.example/a', '^https://', undefined],
  ['https://anywhere.example/a', '.*', '?'],
  ['https://club.example/shop', 'club\\.example/member', undefined],
  ['https://evil.example/?next=club.example', HOST, undefined],
  ['https://evil.example/?next=club.example', `.*${HOST}`, undefined],
  ['https://evil.example/club.example/member', 'club\\.example/member', undefined],
  ['https://club.example.evil.example/', HOST, undefined],
  ['https://evilclub.example/', HOST, undefined],
  ['https://club.example@evil.example/', HOST, undefined],
  ['javascript:club.example', HOST, undefined],
  ['https://club.example', '(', undefined],
  ['https://club.example', undefined, undefined],
  [`https://club.example?token=${TOKEN}`, HOST, undefined],
])('%s with the pattern %s gets the login after "%s"', (url, whitelist, sign) => {
  withExtensions('marivo.web-view');
  const expected = sign ? `${url}${sign}key=${TOKEN}` : url;
  expect(addTokenPlaceholderOnWhiteListMatch(url, whitelist, 'key')).toBe(expected);
});

test('a pattern that names only a part of the host is reported', () => {
  // The match ends at 17 but the host ends at 25, so no login is added, and the warning appears
  // because the pattern does occur in the host. In the second address it occurs only in the path,
  // which stays silent.
  addTokenPlaceholderOnWhiteListMatch('https://shop.club.example/a', 'shop\\.club');
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('must name the whole host'));
  warn.mockClear();
  addTokenPlaceholderOnWhiteListMatch('https://evil.example/shop.club', 'shop\\.club');
  expect(warn).not.toHaveBeenCalled();
});

test('fills the first field of the member and the language', () => {
  withExtensions();
  const user = { custom_fields: [{ key: 'city', value: 'Graz' }] };
  // Only the first custom-field placeholder is replaced, so the one for "shop" has to survive as
  // it stands.
  const url =
    'https://a.example/{{languageCode}}/{{customUserField.city}}/{{customUserField.shop}}';
  expect(resolveUrlPlaceholders(url, user)).toBe(
    'https://a.example/de/Graz/{{customUserField.shop}}',
  );
});
