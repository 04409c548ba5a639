import { isAnyConditionMet, type MemberValues } from '../services/conditions';
import { getChosen, PLACEHOLDER } from '../services/customAnswers';
import { getAttributeSetting, type MemberAttribute } from '../services/memberAttributes';
import type { AppSettings, SettingsGroup } from '../state/settings';
import type { UserRecord } from '../state/types';
import type { RegisterState } from './types';

/** What decides whether an attribute is asked for. */
export interface FormContext {
  signupMode: boolean;
  appSettings?: AppSettings;
  authExtensionSettings?: SettingsGroup<'auth'>;
  user?: UserRecord;
  /** Attributes that this purpose of the form always needs. */
  defaultRequiredUserFields: string[];
  /** Attributes that the member's account lacks. */
  missingUserAttributes: string[];
}

const REQUIRED_BY_NATURE = ['email', 'name'];

/** The form's names of two attributes that the settings call otherwise. */
export const SETTING_KEYS: Record<string, MemberAttribute> = {
  cityCode: 'city_code',
  streetNumber: 'street_number',
};

/** At a sign-up the form holds what the member has said, later the account does. */
export function getMemberValues(
  { signupMode, user }: Pick<FormContext, 'signupMode' | 'user'>,
  form: RegisterState,
): MemberValues {
  const getAnswer = (key: string) => {
    const value = getChosen(form.customUserFields[key])?.value ?? '';
    return value === PLACEHOLDER ? '' : value;
  };
  if (signupMode) {
    return {
      user: (name) => form[name as keyof RegisterState] ?? '',
      customUserField: getAnswer,
    };
  }
  return {
    user: (name) => user?.[name] ?? '',
    customUserField(key) {
      const stored = user?.custom_fields?.find((field) => field.key === key);
      return stored ? stored.value || '' : getAnswer(key);
    },
  };
}

export function isUserFieldRequired(key: string, context: FormContext, form: RegisterState) {
  const attribute = SETTING_KEYS[key] ?? key;
  if (context.defaultRequiredUserFields.includes(attribute)) return true;
  const setting = getAttributeSetting(context.authExtensionSettings, attribute);
  if (setting.required_conditions !== undefined) {
    return isAnyConditionMet(setting.required_conditions, getMemberValues(context, form));
  }
  const fallback = context.appSettings?.[`registration_require_${attribute}`];
  return Boolean(setting.required ?? fallback ?? REQUIRED_BY_NATURE.includes(attribute));
}

/** Not needed, but asked for once. */
export const isUserFieldOptional = (key: string, context: FormContext, form: RegisterState) =>
  !isUserFieldRequired(key, context, form) &&
  getAttributeSetting(context.authExtensionSettings, SETTING_KEYS[key] ?? key).ask_after_login ===
    true;

/** A missing city asks for "city_code" as well, and a missing address for its repetition. */
export function isUserFieldMissing(key: string, context: FormContext) {
  const attribute = ['firstName', 'lastName'].includes(key) ? 'name' : key;
  return (
    context.defaultRequiredUserFields.includes(attribute) ||
    context.missingUserAttributes.some((missing) => attribute.includes(missing))
  );
}
