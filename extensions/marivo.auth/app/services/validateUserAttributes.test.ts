/*
 * Runs the check of member fields against length, age and birthday rules, and compares both the
 * returned boolean and the texts that reach the mocked alert. A table row supplies one field, its
 * validators and the expected message, where undefined means that the value passes silently. The
 * dates are computed from today, so the rows at the age limit keep their meaning on whatever day
 * they run.
 */
import dayjs from 'dayjs';
import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import { Alert } from '~/platform/kit';
import { validateUserAttributes } from './validateUserAttributes';

const daysAgo = (days: number) => dayjs().subtract(days, 'day').format('YYYY-MM-DD');
/**
 * Added days make the birthday later: yearsAgo(18, 1) is someone who turns 18 tomorrow and still
 * counts as 17.
 */
const yearsAgo = (years: number, days = 0) =>
  dayjs().subtract(years, 'year').add(days, 'day').format('DD.MM.YYYY');
const ZIP = { min_length: 4, max_length: 5, error_message: 'Vier bis fünf Zeichen' };
const ADULT = { minimum_age: 18, error_message: 'Erst ab 18' };
const FUTURE = 'Der Geburtstag ist nicht gültig';

beforeAll(() => {
  createAppStore();
});
beforeEach(() => {
  jest.spyOn(Alert, 'alert').mockReturnValue(undefined);
  jest.spyOn(console, 'warn').mockReturnValue(undefined);
});
afterEach(() => jest.restoreAllMocks());

test.each<[string, object, object, string | undefined]>([
  ['too short', { city_code: '801' }, ZIP, ZIP.error_message],
  ['the shortest', { city_code: '8010' }, ZIP, undefined],
  ['the longest', { city_code: '80100' }, ZIP, undefined],
  ['too long', { city_code: '801000' }, ZIP, ZIP.error_message],
  ['left empty', { city_code: '' }, ZIP, undefined],
  ['18 today', { birthday: yearsAgo(18) }, ADULT, undefined],
  ['18 tomorrow', { birthday: yearsAgo(18, 1) }, ADULT, ADULT.error_message],
  ['an age given as text', { birthday: yearsAgo(3) }, { minimum_age: '18' }, undefined],
  ['born today', { birthday: daysAgo(0) }, {}, FUTURE],
  ['born yesterday', { birthday: daysAgo(1) }, {}, undefined],
  ['no such day', { birthday: '30.02.2001' }, ADULT, undefined],
])('%s', (_what, fields, validators, message) => {
  const [key] = Object.keys(fields);
  expect(validateUserAttributes(fields, { [key]: { validators } })).toBe(!message);
  // Comparing the whole list of texts also proves that a good value raises no alert and a bad one
  // raises a single alert.
  expect(jest.mocked(Alert.alert).mock.calls.map(([, text]) => text)).toEqual(
    message ? [message] : [],
  );
});

test('only the first bad value is told', () => {
  const attributes = { a: { validators: ZIP }, b: { validators: ZIP } };
  expect(validateUserAttributes({ a: 'x', b: 'y' }, attributes)).toBe(false);
  expect(Alert.alert).toHaveBeenCalledTimes(1);
});
