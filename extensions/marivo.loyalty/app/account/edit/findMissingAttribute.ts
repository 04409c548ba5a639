/*
 * Finds the first required attribute that is empty in the form and returns the key of the text
 * that asks for it, or undefined if there is none. Both exported functions run the same search,
 * each over its own list of keys, in which the order decides what is asked for first. The settings
 * say what is required, and the form's values say what is filled in.
 */
import { isAnyConditionMet } from '~/extensions/marivo.auth/app/services/conditions';
import { getCustomFieldValue } from '~/extensions/marivo.auth/app/services/getCustomFieldValue';
import { getAttributeSetting } from '~/extensions/marivo.auth/app/services/memberAttributes';
import type { SettingsGroup } from '~/extensions/marivo.auth/app/state/settings';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { isNonEmptyString } from '~/extensions/marivo.pelnova/app/services/format/text';
import { MEMBER_FIELDS } from '../memberFields';
import type { ProfileValues, TextKey } from './types';

type Key = TextKey | 'country';

interface Profile {
  values: ProfileValues;
  authSettings?: SettingsGroup<'auth'>;
  user?: UserRecord;
}

function isRequired(key: Key, { authSettings, user }: Profile) {
  const { attribute } = MEMBER_FIELDS[key];
  const { required, required_conditions } = getAttributeSetting(authSettings, attribute);
  // Conditions take the place of the plain flag: where they exist, required is ignored. They are
  // tested on the stored user, not on the form's values.
  if (!required_conditions) return required === true;
  return isAnyConditionMet(required_conditions, {
    user: (name) => user?.[name] ?? '',
    customUserField: (customKey) => getCustomFieldValue(user, customKey) ?? '',
  });
}

/**
 * The form holds the country as an object, so its code is what gets checked; null yields undefined
 * and counts as missing.
 */
const getText = (key: Key, values: ProfileValues) =>
  key === 'country' ? values.country?.cca2 : values[key];

function find(keys: Key[], profile: Profile) {
  const missing = keys.find(
    (key) => isRequired(key, profile) && !isNonEmptyString(getText(key, profile.values)),
  );
  return missing && MEMBER_FIELDS[missing].missingText;
}

/** Who the member is comes before the check of the values, everything else after it. */
const IDENTITY: Key[] = ['first_name', 'last_name', 'customer_id'];
/**
 * A key without a missingText is left out, as there would be nothing to ask with.
 */
const OTHERS = (Object.keys(MEMBER_FIELDS) as Key[]).filter(
  (key) => MEMBER_FIELDS[key].missingText && !IDENTITY.includes(key),
);

/** The text that asks for the first required attribute that the member has left open. */
export const findMissingIdentity = (profile: Profile) => find(IDENTITY, profile);
export const findMissingAttribute = (profile: Profile) => find(OTHERS, profile);
