import { isAnyConditionMet } from '~/extensions/marivo.auth/app/services/conditions';
import { getCustomFieldValue } from '~/extensions/marivo.auth/app/services/getCustomFieldValue';
import {
  getAttributeSetting,
  type MemberField,
} from '~/extensions/marivo.auth/app/services/memberAttributes';
import type { SettingsGroup } from '~/extensions/marivo.auth/app/state/settings';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { isNonEmptyString } from '~/extensions/marivo.pelnova/app/services/format/text';
import { MEMBER_FIELD_KEYS, MEMBER_FIELDS } from '../memberFields';
import type { ProfileValues } from './types';

interface Profile {
  values: ProfileValues;
  authSettings?: SettingsGroup<'auth'>;
  user?: UserRecord;
}

function isRequired(key: MemberField, { authSettings, user }: Profile) {
  const { required, required_conditions, editable } = getAttributeSetting(authSettings, key);
  // It is typed with the street then.
  if (key === 'street_number' && !editable) return false;
  if (!required_conditions) return required === true;
  return isAnyConditionMet(required_conditions, {
    user: (name) => user?.[name] ?? '',
    customUserField: (customKey) => getCustomFieldValue(user, customKey) ?? '',
  });
}

const getText = (key: MemberField, values: ProfileValues) =>
  key === 'country' ? values.country?.cca2 : values[key];

function find(keys: MemberField[], profile: Profile) {
  const missing = keys.find(
    (key) => isRequired(key, profile) && !isNonEmptyString(getText(key, profile.values)),
  );
  return missing && MEMBER_FIELDS[missing].missingText;
}

/** Who the member is comes before the check of the values, everything else after it. */
const IDENTITY: MemberField[] = ['first_name', 'last_name', 'customer_id'];
const OTHERS = MEMBER_FIELD_KEYS.filter(
  (key) => MEMBER_FIELDS[key].missingText && !IDENTITY.includes(key),
);

/** The text that asks for the first required attribute that the member has left open. */
export const findMissingIdentity = (profile: Profile) => find(IDENTITY, profile);
export const findMissingAttribute = (profile: Profile) => find(OTHERS, profile);

/** In the order in which the member hears of them. */
const VALIDATED = new Set<MemberField>([
  ...IDENTITY,
  'city_code',
  'city',
  'street_number',
  'state',
  'street',
  'birthday',
  'gender',
  ...OTHERS,
]);

/** What has to pass the validators of the settings. */
export const getValidatedAttributes = (values: ProfileValues) =>
  Object.fromEntries([...VALIDATED].map((key) => [key, getText(key, values)]));
