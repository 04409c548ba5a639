/*
 * Checks the form of what a member has entered in a step and tells the member about the first
 * fault. `hasValidFields` walks the ordered list from `getChecks`, picks the checks whose fields
 * the step holds, and lets the first that fails show its alert. Whether a needed field is empty is
 * a separate question with an alert of its own. `toCheckedValues` prepares the same answers for
 * the rules that come from the settings.
 */
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { Sent } from '~/platform/http';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import { errorMessages, errorTitles } from '../services/errorTexts';
import { fitsPasswordPattern } from '../services/fitsPasswordPattern';
import { defaultBirthdayValidator } from '../services/validateUserAttributes';
import type { PasswordSetting } from '../state/settings';
import { getAnswerValue } from './answers';
import { SETTING_KEYS } from './requiredFields';
import type { RegisterState } from './types';

export type PasswordValidator = Sent<PasswordSetting>;

const EMAIL = /\S+@\S+\.\S+/;
const PHONE = /^\+?\d+$/;
/**
 * Exactly six characters; lower case letters and the digit 0 don't match.
 */
const INVITE_CODE = /^[A-Z1-9]{6}$/;
/**
 * Shared by passwords and phone numbers, so a change affects both.
 */
const MIN_LENGTH = 8;

const isBlank = (text: string) => text.trim() === '';

/** Of a code, or of a request that failed. */
export const alertFailure = (failure: unknown) =>
  Alert.alert(getErrorTitle(failure, errorTitles), getErrorMessage(failure, errorMessages));

export const alertEmptyFields = () => alertFailure('EMPTY_FIELDS');

/**
 * A blank address passes, because a field may be optional; `hasMissingUserFields` deals with the
 * needed ones.
 */
export const isEmailAddress = (email: string) => isBlank(email) || EMAIL.test(email);

/**
 * An empty object counts as no rule, and so does null, which needs its own test because its
 * `typeof` is "object" too.
 */
const hasOwnRule = (validator?: PasswordValidator | null): validator is PasswordValidator =>
  typeof validator === 'object' && validator !== null && Object.keys(validator).length > 0;

/**
 * A configured rule replaces the minimum length and is not added to it. Without one, "Kipferl"
 * fails with 7 characters and "Kipferl1" passes with 8.
 */
export function isPassword(password: string, validator?: PasswordValidator) {
  return hasOwnRule(validator)
    ? fitsPasswordPattern(password, validator.regex)
    : password.length >= MIN_LENGTH;
}

function alertPassword(validator?: PasswordValidator) {
  // Follows the same choice as `isPassword`, so the message belongs to the rule that was applied.
  if (!hasOwnRule(validator)) return alertFailure('BAD_PASSWORD');
  return Alert.alert(validator.alert?.title ?? '', validator.alert?.message ?? '');
}

/**
 * A leading plus counts towards the length: "+4310000" has 8 characters and passes, while "+43 1"
 * fails at the space.
 */
const isPhoneNumber = (phone: string) =>
  isBlank(phone) || (PHONE.test(phone) && phone.length >= MIN_LENGTH);

interface Check {
  /** Runs when the step holds all of these. */
  fields: string[];
  isGood(form: RegisterState): boolean;
  alert(): void;
}

/**
 * The order decides which alert the member sees. An address is checked for its form before it is
 * compared with its repetition, so a bad one is reported as bad even if the two differ as well.
 */
const getChecks = (validator?: PasswordValidator): Check[] => [
  {
    fields: ['email'],
    isGood: ({ email }) => isEmailAddress(email),
    alert: () => alertFailure('BAD_EMAIL_ADDRESS'),
  },
  {
    fields: ['email', 'emailRepeat'],
    isGood: ({ email, emailRepeat }) => email === emailRepeat,
    alert: () => alertFailure('EMAIL_REPEAT_NOT_EQUAL'),
  },
  {
    fields: ['password'],
    isGood: ({ password }) => isPassword(password, validator),
    alert: () => alertPassword(validator),
  },
  {
    fields: ['password', 'passwordRepeat'],
    isGood: ({ password, passwordRepeat }) => password === passwordRepeat,
    alert: () => alertFailure('PASSWORD_REPEAT_NOT_EQUAL'),
  },
  {
    fields: ['birthday'],
    // This check may show an alert while it runs, so it should be evaluated just once per attempt.
    isGood: ({ birthday }) => defaultBirthdayValidator(birthday),
    // It tells the member itself.
    alert: () => undefined,
  },
  {
    fields: ['phone'],
    isGood: ({ phone }) => isPhoneNumber(phone),
    alert: () => alertFailure('BAD_PHONE_NUMBER'),
  },
  {
    fields: ['friend_invite'],
    // The code matters only while `checked` is set; otherwise whatever was typed is ignored.
    isGood: ({ friendInviteCode: { checked, value } }) => !checked || INVITE_CODE.test(value),
    alert: () =>
      Alert.alert(
        I18n.t(ext('friendInviteCodeAlert.title')),
        I18n.t(ext('friendInviteCodeAlert.text')),
      ),
  },
];

/** Stops at the first field of the step that can't be right, and tells the member why. */
export function hasValidFields(
  userFields: Record<string, unknown>,
  form: RegisterState,
  validator?: PasswordValidator,
): boolean {
  // `find` ends at the first failure, so later checks don't run and one alert appears at most. A
  // step with `email` but no `emailRepeat` skips the comparison, because `every` needs both names.
  const failed = getChecks(validator).find(
    ({ fields, isGood }) => fields.every((field) => field in userFields) && !isGood(form),
  );
  failed?.alert();
  return !failed;
}

/**
 * What the configured rules are applied to. They are for texts: a chosen gender or country counts
 * with its value. And they may name an attribute as the other settings do.
 */
export const toCheckedValues = (userFields: Record<string, unknown>, rules: object = {}) =>
  Object.fromEntries(
    Object.entries(userFields).map(([key, value]) => [
      key in rules ? key : (SETTING_KEYS[key] ?? key),
      getAnswerValue(value),
    ]),
  );
