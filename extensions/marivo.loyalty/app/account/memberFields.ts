import type {
  MemberAttribute,
  MemberField,
} from '~/extensions/marivo.auth/app/services/memberAttributes';

interface Field {
  /** Whose settings hold for the field. */
  attribute: MemberAttribute;
  /** Keys of its label in the account, and in the forms that may change it. */
  label: string;
  formLabel?: string;
  /** Key of the text that asks for it when it is required and empty. */
  missingText?: string;
}

/** In the order in which a form asks for what is missing. */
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
  city: {
    attribute: 'city',
    label: 'cityLabel',
    formLabel: 'cityLabel',
    missingText: 'cityMissingText',
  },
  city_code: {
    attribute: 'city_code',
    label: 'cityCodeLabel',
    formLabel: 'cityCodeLabel',
    missingText: 'cityCodeMissingText',
  },
  country: {
    attribute: 'country',
    label: 'countryLabel',
    formLabel: 'country',
    missingText: 'countryMissingText',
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
  state: {
    attribute: 'state',
    label: 'stateLabel',
    formLabel: 'state',
    missingText: 'stateMissingText',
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
};

export const isMemberField = (key: string): key is MemberField => Object.hasOwn(MEMBER_FIELDS, key);
