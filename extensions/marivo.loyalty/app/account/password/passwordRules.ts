/*
 * Decides whether typed passwords may be sent, and otherwise gives the title and message of an
 * alert. Empty fields are checked first, then the rule for the new password, then its repeat; the
 * first refusal wins.
 */
import { fitsPasswordPattern } from '~/extensions/marivo.auth/app/services/fitsPasswordPattern';
import type { SettingsGroup } from '~/extensions/marivo.auth/app/state/settings';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { ext } from '../../const';

export interface Passwords {
  /** Nothing for a member who sets the first password. */
  oldPassword?: string;
  newPassword: string;
  newPasswordRepeat: string;
}

interface Refusal {
  title: string;
  message: string;
}

/**
 * Counts only while the settings have no password_validator.
 */
const MIN_LENGTH = 8;

const text = textsOf(ext('passwordChange'));
/**
 * Title and message fall back separately: an alert with only a message keeps the general title.
 */
const refuse = (message: string, own?: Partial<Refusal>): Refusal => ({
  title: own?.title ?? text('errorTitle'),
  message: own?.message ?? text(message),
});

function findRuleError(
  password: string,
  settings: SettingsGroup<'auth'> = {},
): Refusal | undefined {
  if (!('password_validator' in settings)) {
    return password.length < MIN_LENGTH ? refuse('invalidPassword') : undefined;
  }
  const validator = settings.password_validator;
  // A validator that is there but null, empty or no object refuses every password, whatever its
  // length.
  if (typeof validator !== 'object' || !validator || Object.keys(validator).length === 0) {
    return refuse('invalidPassword');
  }
  return fitsPasswordPattern(password, validator.regex)
    ? undefined
    : refuse('invalidPassword', validator.alert);
}

/** What stands against the passwords, for an alert; nothing when they can be sent. */
export function findPasswordError(
  { oldPassword, newPassword, newPasswordRepeat }: Passwords,
  authSettings?: SettingsGroup<'auth'>,
): Refusal | undefined {
  // A missing oldPassword is undefined, not an empty text, so setting a first password passes
  // here.
  if ([oldPassword, newPassword, newPasswordRepeat].includes('')) return refuse('noEmptyFields');
  const ruleError = findRuleError(newPassword, authSettings);
  if (ruleError) return ruleError;
  return newPassword === newPasswordRepeat ? undefined : refuse('passwordsNoMatch');
}
