/*
 * Checks the amount texts in English, one row for each rule and for the cases where two rules
 * compete.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { Activity } from '../state/types';
import { en } from '../translations/en';
import { getActivityAmount } from './activities';

beforeAll(() => {
  I18n.store({ en });
  I18n.locale = 'en';
});

const CREDIT = 0;
const DEBIT = 1;
const NOTE = 2;

// The rows fix the precedence: a note stays empty despite a ratio, a ratio beats a shop name, and
// a shop name beats stamps. Zero points read as empty in points but as 0,00 in money, and 250
// points at 100 for one euro give 2,50.
test.each<[Partial<Activity>, object, string]>([
  [{ activity_class: CREDIT, points: 5 }, {}, '+ 5 Points'],
  [{ activity_class: DEBIT, points: 1 }, {}, '- 1 Point'],
  [{ activity_class: NOTE, points: 5 }, { conversionRatio: 100 }, ''],
  [{ activity_class: CREDIT, points: 0 }, {}, ''],
  [{ activity_class: CREDIT, points: 3, point_pool_type: 'SC' }, {}, '+ 3 Stamps'],
  [
    { activity_class: CREDIT, points: 3, point_pool_type: 'SC' },
    { shopName: 'Market' },
    '+ 3 Market Points',
  ],
  [{ activity_class: CREDIT, points: 250 }, { conversionRatio: 100 }, '+ 2,50 €'],
  [{ activity_class: DEBIT, points: 0 }, { conversionRatio: 100, shopName: 'Market' }, '- 0,00 €'],
])('%j with %j reads "%s"', (activity, options, text) => {
  expect(getActivityAmount(activity as Activity, options)).toBe(text);
});
