/*
 * Checks how a shortcut finds its screens and its title, and how style sizes are scaled to a
 * window. The expected values are worked out by hand, so a change in matching or rounding shows
 * here.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Scaler } from './Scaler';
import { collectShortcutScreens, getShortcutTitle } from './shortcuts';

const Screen = () => null;

// The dot after the extension name matters: "trellik.rss." is no prefix of
// "trellik.rss-videos.List", so that screen stays out.
test('a shortcut has all screens of its extension and those that it names', () => {
  const screens = Object.fromEntries(
    ['trellik.rss-videos.List', 'trellik.rss.List', 'trellik.rss.Details', 'marivo.page.Page'].map(
      (name) => [name, Screen],
    ),
  );
  // One screen of another extension, one that the shortcut's own extension gives already and must
  // appear once, and one that is not among the screens and is dropped.
  const named = ['marivo.page.Page', 'trellik.rss.Details', 'trellik.gone.List'];
  const shortcut = {
    id: '1',
    canonicalName: 'trellik.rss.openList',
    screens: named.map((name) => ({ canonicalType: name, canonicalName: name })),
  };
  expect(collectShortcutScreens(shortcut, screens)).toEqual([
    'trellik.rss.List',
    'trellik.rss.Details',
    'marivo.page.Page',
  ]);
});

// An unknown key shows its full path, as that is the default text. A second colon makes the title
// no reference, so it stays as written.
test.each([
  ['i18n:welcome', 'Willkommen'],
  ['i18n:unknown', 'trellik.navigation.baseItem.unknown'],
  ['i18n:a:b', 'i18n:a:b'],
  ['Mehr', 'Mehr'],
])('the title "%s" shows as "%s"', (title, shown) => {
  I18n.translations = { en: { trellik: { navigation: { baseItem: { welcome: 'Willkommen' } } } } };
  I18n.locale = 'en';
  expect(getShortcutTitle({ title })).toBe(shown);
});

// 320 / 375 is about 0.853 and counts as 0.85: 15 becomes 12.75, and 18 becomes 15.3, which the
// transformer rounds to 15. With both sides given the smaller ratio decides, 600 / 667 or about
// 0.9, and a window larger both ways stays at 1.
test('sizes follow the screen; shares, colours and nested records do not', () => {
  const scaler = new Scaler();
  scaler.addPropTransformer('lineHeight', Math.round);
  const reference = { width: 375, height: 667 };
  const style = { fontSize: 15, lineHeight: 18, opacity: 0.5, color: 'red', '.big': { width: 9 } };
  scaler.resolveRatioByWidth({ width: 320 }, reference);
  expect(scaler.scale(style)).toEqual({ ...style, fontSize: 12.75, lineHeight: 15 });
  expect(scaler.resolveRatioByWidth({ width: 414 }, reference).getRatio()).toBe(1.1);
  expect(scaler.resolveRatio({ width: 414, height: 600 }, reference).getRatio()).toBe(0.9);
  expect(scaler.resolveRatio({ width: 414, height: 896 }, reference).getRatio()).toBe(1);
});
