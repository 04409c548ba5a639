import type { MemberField } from '~/extensions/marivo.auth/app/services/memberAttributes';

interface Field {
  /** Keys of its label in the account, and in the forms that may change it. */
  label: string;
  formLabel?: string;
  /** Key of the text that asks for it when it is required and empty. */
  missingText?: string;
}

/** A profile is saved without them. All others can be required, and need every text. */
type Optional = 'email' | 'phone_number';

/** The texts of the fields, in the order in which a form asks for what is missing. */
export const MEMBER_FIELDS: Record<Optional, Field> &
  Record<Exclude<MemberField, Optional>, Required<Field>> = {
  email: { label: 'emailLabel', formLabel: 'emailLabel' },
  first_name: {
    label: 'firstNameLabel',
    formLabel: 'firstNameLabel',
    missingText: 'nameMissingText',
  },
  last_name: {
    label: 'lastNameLabel',
    formLabel: 'lastNameLabel',
    missingText: 'nameMissingText',
  },
  phone_number: { label: 'phoneNumberLabel' },
  customer_id: {
    label: 'customerIdLabel',
    formLabel: 'customerIdLabel',
    missingText: 'customerIdMissingText',
  },
  city: {
    label: 'cityLabel',
    formLabel: 'cityLabel',
    missingText: 'cityMissingText',
  },
  city_code: {
    label: 'cityCodeLabel',
    formLabel: 'cityCodeLabel',
    missingText: 'cityCodeMissingText',
  },
  country: {
    label: 'countryLabel',
    formLabel: 'country',
    missingText: 'countryMissingText',
  },
  street: {
    label: 'streetLabel',
    formLabel: 'streetLabel',
    missingText: 'streetMissingText',
  },
  street_number: {
    label: 'streetNumberLabel',
    formLabel: 'streetNumber',
    missingText: 'streetNumberMissingText',
  },
  state: {
    label: 'stateLabel',
    formLabel: 'state',
    missingText: 'stateMissingText',
  },
  birthday: {
    label: 'birthdayLabel',
    formLabel: 'birthdayLabel',
    missingText: 'birthdayMissingText',
  },
  gender: {
    label: 'genderLabel',
    formLabel: 'genderLabel',
    missingText: 'genderMissingText',
  },
};

export const MEMBER_FIELD_KEYS = Object.keys(MEMBER_FIELDS) as MemberField[];

export const isMemberField = (key: string): key is MemberField => Object.hasOwn(MEMBER_FIELDS, key);

/** What `MaterialAccountScreen` shows while no settings say so, in this order. */
export const ACCOUNT_FIELDS = [
  'first_name',
  'last_name',
  'email',
  'phone_number',
  'birthday',
  'gender',
  'customer_id',
  'address',
  'country',
] as const satisfies (MemberField | 'address')[];

/** What `EditProfileScreen` asks for. */
export const PROFILE_FIELDS = [
  'email',
  'first_name',
  'last_name',
  'customer_id',
  'birthday',
  'street',
  'street_number',
  'city_code',
  'city',
  'country',
  'gender',
] as const satisfies MemberField[];

/** What `MaterialEditProfileScreen` asks for while no settings say so. */
export const MATERIAL_PROFILE_FIELDS = [
  'profile_picture',
  'email',
  'first_name',
  'last_name',
  'customer_id',
  'birthday',
  'gender',
  'address',
] satisfies (MemberField | 'profile_picture' | 'address')[];
