/*
 * Works out which attributes and custom fields an account still lacks, from the settings, the user
 * and the note of what was asked before. A key is listed when its value is empty and it is either
 * required or due to be asked for once. Nothing is stored here: a key that was only to be asked
 * for drops out once setAskedAfterLoginData has noted it.
 */
import type { Sent } from '~/platform/http';
import { isAnyConditionMet, type MemberValues } from '../services/conditions';
import { findHouseNumbers } from '../services/findHouseNumbers';
import { getCustomFieldValue } from '../services/getCustomFieldValue';
import { isEmptyValue } from '../services/isEmptyValue';
import {
  getAttributeSetting,
  getMemberField,
  MEMBER_ATTRIBUTES,
  type MemberAttribute,
} from '../services/memberAttributes';
import {
  getAppSettings,
  getAskedAfterLoginData,
  getCustomUserFields,
  getPelnaSettings,
  getUser,
  hasVerificationField,
} from '../state/selectors';
import type { AttributeSetting, SettingsGroup } from '../state/settings';
import type { CustomUserField, UserRecord } from '../state/types';
import { hasInput } from './answers';

/**
 * A list without entries is left out, so {} stands for nothing to ask.
 */
export interface MissingAuthData {
  userAttributes?: string[];
  customUserFields?: string[];
}

/** Custom fields that the sign-up of this build always asks for. */
const SIGNUP_FORCED_CUSTOM_FIELD_KEYS: string[] = [];

/**
 * A missing value reads as '', so a condition that allows '' holds for a member without that
 * field.
 */
const getValues = (user: UserRecord): MemberValues => ({
  user: (name) => user[name] ?? '',
  customUserField: (key) => getCustomFieldValue(user, key) || '',
});

function isAttributeRequired(
  key: string,
  setting: Sent<AttributeSetting>,
  auth: SettingsGroup<'auth'>,
  user: UserRecord,
  signupMode: boolean,
) {
  if (setting.required) return true;
  if ('required_conditions' in setting) {
    // At sign-up the account can't settle a condition yet, so the attribute counts as required
    // here, and isUserFieldRequired checks the condition against the form's answers.
    if (signupMode || isAnyConditionMet(setting.required_conditions, getValues(user))) return true;
  }
  // Also reached when conditions exist but none holds: the email is then still needed if the
  // member has no verification field.
  return (
    key === 'email' && auth.user_verification_field_required === true && !hasVerificationField(user)
  );
}

function isAttributeEmpty(user: UserRecord, key: MemberAttribute) {
  // Either a full name or both halves will do: "Anna" with a last name of '' gives '' and counts
  // as empty.
  if (key === 'name') return isEmptyValue(user.name || (user.first_name && user.last_name));
  const isEmpty = isEmptyValue(getMemberField(user, key === 'phone' ? 'phone_number' : key));
  // Without a field of its own it is typed with the street.
  const isInStreet = key === 'street_number' && findHouseNumbers(user.address?.street).length > 0;
  return isEmpty && !isInStreet;
}

/**
 * Only null, undefined and '' are empty here; 0 and false are answers.
 */
const isFieldEmpty = (user: UserRecord, key: string) =>
  (getCustomFieldValue(user, key) ?? '') === '';

/** What the member must or should still tell, after a login or (signupMode) at sign-up. */
export function getMissingAuthData(state: unknown, signupMode = false): MissingAuthData {
  const auth = getPelnaSettings(state, 'auth');
  const user = getUser(state);
  if (!getAppSettings(state) || !auth || !user) return {};
  // Undefined when nothing was noted for this user, which makes everything with ask_after_login
  // due.
  const asked = getAskedAfterLoginData(state, user.id);

  const userAttributes = MEMBER_ATTRIBUTES.filter((key) => {
    const setting = getAttributeSetting(auth, key);
    const isDue = setting.ask_after_login && !asked?.userAttributes.includes(key);
    return (
      isAttributeEmpty(user, key) &&
      (isAttributeRequired(key, setting, auth, user, signupMode) || isDue)
    );
  });

  const isFieldMissing = ({ key, required, ask_after_login }: CustomUserField) => {
    if (signupMode && SIGNUP_FORCED_CUSTOM_FIELD_KEYS.includes(key)) return true;
    const isDue = ask_after_login && !asked?.customUserFields.includes(key);
    return isFieldEmpty(user, key) && (required || isDue);
  };
  // A required field without an input could never be filled in and would be reported after every
  // login, so hasInput drops it.
  const customUserFields = (getCustomUserFields(state) ?? [])
    .filter((field) => isFieldMissing(field) && hasInput(field))
    .map((field) => field.key);

  return {
    ...(userAttributes.length > 0 && { userAttributes }),
    ...(customUserFields.length > 0 && { customUserFields }),
  };
}
