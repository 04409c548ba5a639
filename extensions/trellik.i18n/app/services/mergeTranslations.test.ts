/*
 * Checks the order of precedence when tables are merged, and that the merge leaves its inputs
 * alone.
 */
import { mergeTranslations } from './mergeTranslations';

const asRoot = (translations: Record<string, object>) => ({ trellik: { i18n: { translations } } });

test('later texts win key by key, the app has the last word, and no table changes', () => {
  const points = { zero: '', one: 'Punkt', other: 'Punkte' };
  const extensions = {
    first: asRoot({ de: { club: { title: 'erster', only: 'nur hier', points } }, en: { a: 'b' } }),
    none: {},
    second: asRoot({ de: { club: { title: 'zweiter', menu: 'Menü' } } }),
  };
  // Taken before the merge, so that a write into a nested group of an input would show.
  const before = JSON.stringify(extensions);
  // Overriding only 'other' must keep 'zero' and 'one', and the empty 'fr' must still get a table.
  const app = { de: { club: { menu: 'Speisen', points: { other: 'Krümel' } } }, fr: {} };
  expect(mergeTranslations(extensions, app)).toEqual({
    de: {
      club: {
        title: 'zweiter',
        only: 'nur hier',
        menu: 'Speisen',
        points: { zero: '', one: 'Punkt', other: 'Krümel' },
      },
    },
    en: { a: 'b' },
    fr: {},
  });
  expect(JSON.stringify(extensions)).toBe(before);
});
