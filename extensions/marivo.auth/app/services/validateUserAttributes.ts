/*
 * Checks entered member fields one after the other and stops at the first that breaks a rule,
 * after an alert that says why. Empty values pass before a rule is looked at, so whether a field
 * is required is not decided here. A birthday has to lie in the past before it meets the validator
 * from the settings, which is applied as a length rule or a minimum age.
 */
import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { Sent } from '~/platform/http';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import type { AttributeSettings, AttributeValidator } from '../state/settings';
import { errorMessages, errorTitles } from './errorTexts';
import { isEmptyValue } from './isEmptyValue';

dayjs.extend(customParseFormat);

type Validator = Sent<AttributeValidator>;

const DATE_FORMATS = ['YYYY-MM-DD', 'DD.MM.YYYY'];

function readDate(value: unknown) {
  // Strict parsing refuses days that don't exist: 30.02.2001 fits neither format, so the result is
  // undefined, which both callers let pass.
  const dates = DATE_FORMATS.map((format) => dayjs(String(value), format, true));
  const date = dates.find((candidate) => candidate.isValid());
  // Without the value: it is the member's.
  if (!date) console.warn('Received unexpected date format for birthday');
  return date;
}

/** False, after an alert, for a birthday that has not passed yet. */
export function defaultBirthdayValidator(value: unknown): boolean {
  const birthday = isEmptyValue(value) ? undefined : readDate(value);
  // Whole days are counted from the midnight that began the birthday: born today gives 0 and is
  // refused, born yesterday gives 1 and passes.
  if (!birthday || dayjs().diff(birthday.startOf('day'), 'day') > 0) return true;
  Alert.alert(
    getErrorTitle('BIRTHDAY_IN_FUTURE', errorTitles),
    getErrorMessage('BIRTHDAY_IN_FUTURE', errorMessages),
  );
  return false;
}

export function lenghtValidator(
  { min_length: min = 0, max_length: max = Number.POSITIVE_INFINITY }: Validator,
  value: unknown,
): boolean {
  // The text form is measured, so the number 8010 has length 4; both limits are inclusive.
  const { length } = String(value);
  return min <= length && length <= max;
}

export function minAgeValidator({ minimum_age: age }: Validator, value: unknown): boolean {
  if (!Number.isInteger(age)) {
    console.warn(`minAgeValidator: Expected Integer as minimum_age value, received: ${age}`);
    return true;
  }
  const birthday = readDate(value);
  // The difference is cut to full years: a day before the 18th birthday it is still 17.
  return !birthday || dayjs().diff(birthday, 'year') >= age!;
}

function passes(validator: Validator, value: unknown) {
  // A length limit wins: where one is set, minimum_age is not looked at.
  if (validator.max_length || validator.min_length) return lenghtValidator(validator, value);
  return 'minimum_age' in validator ? minAgeValidator(validator, value) : true;
}

function isValid(key: string, value: unknown, attributes: AttributeSettings) {
  if (isEmptyValue(value)) return true;
  // The birthday check has raised its own alert by now; going on could add a second one.
  if (key === 'birthday' && !defaultBirthdayValidator(value)) return false;
  const validator = attributes[key]?.validators ?? {};
  if (passes(validator, value)) return true;
  Alert.alert(I18n.t(ext('missingFieldTitle')), validator.error_message ?? '');
  return false;
}

/** Checks values by attribute key against the settings; the first bad one is told and ends it. */
export const validateUserAttributes = (
  fields: object,
  attributes: AttributeSettings = {},
): boolean => Object.entries(fields).every(([key, value]) => isValid(key, value, attributes));
