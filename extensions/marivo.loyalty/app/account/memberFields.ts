import type { MemberAttribute } from '~/extensions/marivo.auth/app/services/memberAttributes';

/** The members of the address in the account's record. */
export const ADDRESS_KEYS = [
  'street',
  'street_number',
  'city',
  'city_code',
  'state',
  'country',
] as const satisfies MemberAttribute[];

export type AddressKey = (typeof ADDRESS_KEYS)[number];

/** What the account's record calls the member's attributes. */
export type MemberField =
  Exclude<MemberAttribute, 'name' | 'phone'> | 'first_name' | 'last_name' | 'phone_number';

interface Field {
  /** Whose settings hold for the field. */
  attribute: MemberAttribute;
  /** Keys of its label in the account, and in the forms that may change it. */
  label: string;
  formLabel?: string;
  /** Key of the text that asks for it when it is required and empty. */
  missingText?: string;
}

export const MEMBER_FIELDS: Record<MemberField, Field> = {
  email: { attribute: 'email', label: 'emailLabel', formLabel: 'emailLabel' },
  first_name: {
    attribute: 'name',
    label: 'firstNameLabel',
    formLabel: 'firstNameLabel',
    missingText: 'nameMissingText',
  },
  last_name: {
    attribute: 'name',
    label: 'lastNameLabel',
    formLabel: 'lastNameLabel',
    missingText: 'nameMissingText',
  },
  phone_number: { attribute: 'phone', label: 'phoneNumberLabel' },
  customer_id: {
    attribute: 'customer_id',
    label: 'customerIdLabel',
    formLabel: 'customerIdLabel',
    missingText: 'customerIdMissingText',
  },
  birthday: {
    attribute: 'birthday',
    label: 'birthdayLabel',
    formLabel: 'birthdayLabel',
    missingText: 'birthdayMissingText',
  },
  gender: {
    attribute: 'gender',
    label: 'genderLabel',
    formLabel: 'genderLabel',
    missingText: 'genderMissingText',
  },
  street: {
    attribute: 'street',
    label: 'streetLabel',
    formLabel: 'streetLabel',
    missingText: 'streetMissingText',
  },
  street_number: {
    attribute: 'street_number',
    label: 'streetNumberLabel',
    formLabel: 'streetNumber',
    missingText: 'streetNumberMissingText',
  },
  city_code: {
    attribute: 'city_code',
    label: 'cityCodeLabel',
    formLabel: 'cityCodeLabel',
    missingText: 'cityCodeMissingText',
  },
  city: {
    attribute: 'city',
    label: 'cityLabel',
    formLabel: 'cityLabel',
    missingText: 'cityMissingText',
  },
  state: {
    attribute: 'state',
    label: 'stateLabel',
    formLabel: 'state',
    missingText: 'stateMissingText',
  },
  country: {
    attribute: 'country',
    label: 'countryLabel',
    formLabel: 'country',
    missingText: 'countryMissingText',
  },
};

export const isMemberField = (key: string): key is MemberField => Object.hasOwn(MEMBER_FIELDS, key);
