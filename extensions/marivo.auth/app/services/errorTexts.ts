/*
 * Gives error codes their translation keys, in one table for alert titles and one for messages.
 * Both go through the same helper when the module loads, so what comes out are keys to translate,
 * not finished texts. The message table covers every code of the title table; INVALID_EMAIL,
 * INVALID_PASSWORD, GENDER_REQUIRED and the two MAGENTO codes have a message alone. A new code
 * therefore needs a message first, and a title where the general one won't do.
 */
import type { ErrorTexts } from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import { ext } from '../const';

/**
 * Puts the extension's prefix before each path: `errorTitles.badPassword` becomes
 * `marivo.auth.errorTitles.badPassword`. Importers share the one frozen object, so a write to it
 * throws instead of changing the texts for everyone.
 */
const toKeys = (paths: Record<string, string>): ErrorTexts =>
  Object.freeze(Object.fromEntries(Object.entries(paths).map(([code, path]) => [code, ext(path)])));

/** Titles of the alerts; a code without one takes that of UNEXPECTED_ERROR. */
export const errorTitles = toKeys({
  SIGNUP_INVALID: 'errorTitles.signupInvalid',
  USER_ALREADY_EXISTS: 'errorTitles.userAlreadyExists',
  EMPTY_FIELDS: 'errorMessages.emptyFieldsTitle',
  UNEXPECTED_ERROR: 'errorTitles.unexpectedError',
  EMAIL_REPEAT_NOT_EQUAL: 'errorTitles.emailRepeatNotEqual',
  BIRTHDAY_IN_FUTURE: 'errorTitles.birthdayInFuture',
  BAD_PASSWORD: 'errorTitles.badPassword',
  BAD_EMAIL_ADDRESS: 'errorTitles.badEmailAddress',
  PASSWORD_REPEAT_NOT_EQUAL: 'errorTitles.passwordRepeatNotEqual',
  BAD_PHONE_NUMBER: 'errorTitles.badPhoneNumber',
  REQUEST_EMAIL_OTP: 'errorTitles.emailOtpRequired',
  CUSTOMER_LOGIN_INVALID: 'errorTitles.customerLoginInvalid',
  MERGING_NOT_ENABLED: 'errorMessages.mergingNotEnabledTitle',
  NOT_MATCHING: 'errorMessages.notMatchingTitle',
  PASSWORD_ALREADY_SET: 'errorMessages.passwordAlreadySetTitle',
});

/** What login, sign-up and account merge tell the member about a failed request or check. */
export const errorMessages = toKeys({
  SIGNUP_INVALID: 'errorMessages.signupInvalid',
  USER_ALREADY_EXISTS: 'errorMessages.userAlreadyExists',
  EMPTY_FIELDS: 'errorMessages.emptyFields',
  UNEXPECTED_ERROR: 'errorMessages.unexpectedError',
  INVALID_EMAIL: 'errorMessages.invalidEmail',
  EMAIL_REPEAT_NOT_EQUAL: 'errorMessages.emailRepeatNotEqual',
  INVALID_PASSWORD: 'errorMessages.invalidPassword',
  BIRTHDAY_IN_FUTURE: 'errorMessages.birthdayInFuture',
  GENDER_REQUIRED: 'errorMessages.genderRequired',
  BAD_PASSWORD: 'errorMessages.badPassword',
  BAD_EMAIL_ADDRESS: 'errorMessages.badEmailAddress',
  PASSWORD_REPEAT_NOT_EQUAL: 'errorMessages.passwordRepeatNotEqual',
  BAD_PHONE_NUMBER: 'errorMessages.badPhoneNumber',
  REQUEST_EMAIL_OTP: 'errorMessages.emailOtpRequired',
  CUSTOMER_LOGIN_INVALID: 'errorMessages.customerLoginInvalid',
  MAGENTO_REQUEST_ERROR: 'errorMessages.magentoRequestError',
  MAGENTO_RESPONSE_PARSE_ERROR: 'errorMessages.magentoResponseParseError',
  MERGING_NOT_ENABLED: 'errorMessages.mergingNotEnabled',
  NOT_MATCHING: 'errorMessages.notMatching',
  PASSWORD_ALREADY_SET: 'errorMessages.passwordAlreadySet',
});
