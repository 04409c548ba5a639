import { isAnyConditionMet } from '~/extensions/marivo.auth/app/services/conditions';
import type {
  AttributeSetting,
  AttributeSettings,
} from '~/extensions/marivo.auth/app/state/settings';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { isNonEmptyString } from '~/extensions/marivo.pelnova/app/services/format/text';
import type { Sent } from '~/platform/http';
import { getStoredValue } from './customFields';
import type { ProfileValues } from './types';

interface AttributeCheck {
  /** As the settings name it. */
  attribute: string;
  read: (values: ProfileValues) => unknown[];
  /** Key of the text that asks for it. */
  message: string;
}

const CHECKS: AttributeCheck[] = [
  {
    attribute: 'name',
    read: (values) => [values.first_name, values.last_name],
    message: 'nameMissingText',
  },
  {
    attribute: 'customer_id',
    read: (values) => [values.customer_id],
    message: 'customerIdMissingText',
  },
  { attribute: 'city', read: (values) => [values.city], message: 'cityMissingText' },
  { attribute: 'city_code', read: (values) => [values.city_code], message: 'cityCodeMissingText' },
  { attribute: 'country', read: (values) => [values.country?.cca2], message: 'countryMissingText' },
  { attribute: 'street', read: (values) => [values.street], message: 'streetMissingText' },
  {
    attribute: 'street_number',
    read: (values) => [values.street_number],
    message: 'streetNumberMissingText',
  },
  { attribute: 'state', read: (values) => [values.state], message: 'stateMissingText' },
  { attribute: 'birthday', read: (values) => [values.birthday], message: 'birthdayMissingText' },
  { attribute: 'gender', read: (values) => [values.gender], message: 'genderMissingText' },
];

function isRequired(
  { required, required_conditions }: Sent<AttributeSetting> = {},
  user?: UserRecord,
) {
  if (!required_conditions) return required === true;
  return isAnyConditionMet(required_conditions, {
    user: (name) => user?.[name] ?? '',
    customUserField: (key) => getStoredValue(user, key) ?? '',
  });
}

interface Profile {
  values: ProfileValues;
  /** The settings by attribute. */
  settings?: AttributeSettings;
  user?: UserRecord;
}

const find = (checks: AttributeCheck[], { values, settings = {}, user }: Profile) =>
  checks.find(
    ({ attribute, read }) =>
      isRequired(settings[attribute], user) && !read(values).every(isNonEmptyString),
  )?.message;

/** Who the member is comes before the check of the values, everything else after it. */
const IDENTITY = 2;

/** The text that asks for the first required attribute that the member has left open. */
export const findMissingIdentity = (profile: Profile) => find(CHECKS.slice(0, IDENTITY), profile);
export const findMissingAttribute = (profile: Profile) => find(CHECKS.slice(IDENTITY), profile);
