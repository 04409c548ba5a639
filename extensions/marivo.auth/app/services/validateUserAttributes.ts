import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import type { SettingsGroup } from '../state/types';
import { errorMessages, errorTitles } from './errorTexts';
import { isEmptyValue } from './isEmptyValue';

dayjs.extend(customParseFormat);

/** What the backend's settings may ask of one attribute. */
export interface AttributeValidator {
  min_length?: number;
  max_length?: number;
  minimum_age?: number;
  /** Shown as it arrives. */
  error_message?: string;
}

const DATE_FORMATS = ['YYYY-MM-DD', 'DD.MM.YYYY'];

function readDate(value: unknown) {
  const dates = DATE_FORMATS.map((format) => dayjs(String(value), format, true));
  const date = dates.find((candidate) => candidate.isValid());
  // Without the value: it is the member's.
  if (!date) console.warn('Received unexpected date format for birthday');
  return date;
}

/** False, after an alert, for a birthday that has not passed yet. */
export function defaultBirthdayValidator(value: unknown): boolean {
  const birthday = isEmptyValue(value) ? undefined : readDate(value);
  if (!birthday || dayjs().diff(birthday.startOf('day'), 'day') > 0) return true;
  Alert.alert(
    getErrorTitle('BIRTHDAY_IN_FUTURE', errorTitles),
    getErrorMessage('BIRTHDAY_IN_FUTURE', errorMessages),
  );
  return false;
}

export function lenghtValidator(
  { min_length: min = 0, max_length: max = Number.POSITIVE_INFINITY }: AttributeValidator,
  value: unknown,
): boolean {
  const { length } = String(value);
  return min <= length && length <= max;
}

export function minAgeValidator({ minimum_age: age }: AttributeValidator, value: unknown): boolean {
  if (!Number.isInteger(age)) {
    console.warn(`minAgeValidator: Expected Integer as minimum_age value, received: ${age}`);
    return true;
  }
  const birthday = readDate(value);
  return !birthday || dayjs().diff(birthday, 'year') >= age!;
}

function passes(validator: AttributeValidator, value: unknown) {
  if (validator.max_length || validator.min_length) return lenghtValidator(validator, value);
  return 'minimum_age' in validator ? minAgeValidator(validator, value) : true;
}

function isValid(key: string, value: unknown, attributes: SettingsGroup) {
  if (isEmptyValue(value)) return true;
  if (key === 'birthday' && !defaultBirthdayValidator(value)) return false;
  const validator: AttributeValidator = attributes[key]?.validators ?? {};
  if (passes(validator, value)) return true;
  Alert.alert(I18n.t(ext('missingFieldTitle')), validator.error_message ?? '');
  return false;
}

/** Checks values by attribute key against the settings; the first bad one is told and ends it. */
export const validateUserAttributes = (fields: object, attributes: SettingsGroup = {}): boolean =>
  Object.entries(fields).every(([key, value]) => isValid(key, value, attributes));
