/*
 * Checks how texts are found and filled in, with two small tables set on the shared `I18n` before
 * each case. German is the default, so `points` is found there when English lacks it, while
 * `english` has nothing to fall back on in German and gives null.
 */
import { I18n } from './I18n';

const tables = {
  de: {
    title: 'Hallo {{name}}',
    price: 'Preis: {{price}}',
    points: { one: '{{count}} Punkt', other: '{{count}} Punkte' },
    likes: { zero: '', one: 'einer', other: 'viele' },
  },
  en: { title: 'Hello {{name}}', english: 'English only' },
};

beforeEach(() => {
  I18n.translations = tables;
  I18n.defaultLocale = 'de';
  I18n.missingBehavior = 'nothing';
});

test.each([
  ['de', 'title', { name: 'Anna' }, 'Hallo Anna'],
  ['en-GB', 'title', { name: 'Anna' }, 'Hello Anna'],
  ['de', 'title', {}, 'Hallo '],
  ['de', 'price', { price: '5 $&' }, 'Preis: 5 $&'],
  ['en', 'points', { count: 0 }, '0 Punkte'],
  ['de', 'points', { count: 1 }, '1 Punkt'],
  ['de', 'points', { count: 1234 }, '1234 Punkte'],
  ['de', 'points', undefined, ' Punkte'],
  ['de', 'likes', { count: 0 }, ''],
  ['de', 'english', undefined, null],
  ['de', 'english', { defaultValue: 'given' }, 'given'],
  ['de', 'english', { defaultValue: '' }, ''],
])('%s: %s with %j reads %j', (locale, key, options, text) => {
  I18n.locale = locale;
  // `toBe` tells null from an empty text, which some rows differ in.
  expect(I18n.t(key, options)).toBe(text);
});
