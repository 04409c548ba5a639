import type { TextInputProps } from '~/platform/kit';
import type { MemberAttribute } from '../services/memberAttributes';
import { takePhoneNumber } from './takePhoneNumber';
import type { RegisterState, TypedAnswers } from './types';

interface Field<Member extends keyof RegisterState> {
  /** Where the form keeps the answer. */
  member: Member;
  /** Whose settings hold for the field, where that isn't its key. */
  attribute?: MemberAttribute | 'password';
  /** Its name in a step's answers, where that isn't the form's. */
  answer?: string;
  /** Translation key, and the name under which `getPlaceholder` knows it where that isn't the key. */
  placeholder: string;
  placeholderKey?: string;
  /** Has to equal another field, which is all that is asked of it. */
  isRepetition?: boolean;
}

/** Members type the answer. */
export interface TextField extends Field<keyof TypedAnswers> {
  input: TextInputProps;
  /** What the form keeps of a new text, where that isn't all. */
  take?: (text: string, before: string) => string;
}

export type SignupField = TextField | (Field<keyof RegisterState> & { input?: undefined });

export type SignupFieldKey =
  | Exclude<MemberAttribute, 'name'>
  | 'firstName'
  | 'lastName'
  | 'emailRepeat'
  | 'password'
  | 'passwordRepeat';

const noCapitals = { autoCapitalize: 'none' } as const;
const email = { ...noCapitals, keyboardType: 'email-address' } as const;
const password = { ...noCapitals, secureTextEntry: true, autoComplete: 'new-password' } as const;

/** The inputs of the sign-up by the keys of its steps; "name" stands for two of them. */
const SIGNUP_FIELDS: Record<SignupFieldKey, SignupField> = {
  email: {
    member: 'email',
    placeholder: 'registerScreen.placeholderEmail',
    input: { ...email, autoComplete: 'email' },
  },
  emailRepeat: {
    member: 'emailRepeat',
    placeholder: 'registerScreen.placeholderEmailRepeat',
    placeholderKey: 'email_repeat',
    isRepetition: true,
    input: email,
  },
  firstName: {
    member: 'firstName',
    attribute: 'name',
    placeholder: 'registerScreen.placeholderFirstName',
    placeholderKey: 'first_name',
    input: { autoComplete: 'given-name' },
  },
  lastName: {
    member: 'lastName',
    attribute: 'name',
    placeholder: 'registerScreen.placeholderLastName',
    placeholderKey: 'last_name',
    input: { autoComplete: 'family-name' },
  },
  password: {
    member: 'password',
    placeholder: 'registerScreen.placeholderPassword',
    input: password,
  },
  passwordRepeat: {
    member: 'passwordRepeat',
    attribute: 'password',
    placeholder: 'registerScreen.placeholderPasswordRepeat',
    placeholderKey: 'password_repeat',
    isRepetition: true,
    input: password,
  },
  gender: {
    member: 'selectedGender',
    answer: 'gender',
    placeholder: 'registerScreen.placeholderGender',
  },
  birthday: { member: 'birthday', placeholder: 'registerScreen.placeholderBirthday' },
  customer_id: {
    member: 'customerId',
    answer: 'customer_id',
    placeholder: 'customerIdPlaceholder',
    input: noCapitals,
  },
  city: { member: 'city', placeholder: 'cityPlaceholder', input: {} },
  city_code: {
    member: 'cityCode',
    placeholder: 'cityCodePlaceholder',
    input: { ...noCapitals, keyboardType: 'numeric', autoComplete: 'postal-code' },
  },
  street: {
    member: 'street',
    placeholder: 'streetPlaceholder',
    input: { autoComplete: 'street-address' },
  },
  street_number: {
    member: 'streetNumber',
    placeholder: 'streetNumberPlaceholder',
    input: noCapitals,
  },
  state: {
    member: 'state',
    placeholder: 'statePlaceholder',
    input: {},
  },
  phone: {
    member: 'phone',
    placeholder: 'registerScreen.placeholderPhoneNumber',
    input: { ...noCapitals, keyboardType: 'phone-pad', autoComplete: 'tel' },
    take: takePhoneNumber,
  },
  country: { member: 'country', placeholder: 'countryPicker.buttonText' },
};

const ENTRIES = Object.entries(SIGNUP_FIELDS) as [SignupFieldKey, SignupField][];

/** The fields of a step's attribute; none for the terms, the invite code and custom fields. */
export const getSignupFields = (key: string) =>
  ENTRIES.filter(([name, { attribute }]) => (key === 'name' ? attribute === 'name' : name === key));

/** What the member has typed, by the keys of the fields. */
export const getTypedAnswers = (form: TypedAnswers): Record<string, string> =>
  Object.fromEntries(
    ENTRIES.flatMap(([key, { input, isRepetition, member }]) =>
      input && !isRepetition ? [[key, form[member]]] : [],
    ),
  );

/** The attributes that must be filled in with a step's answers, by the names of these. */
export const ATTRIBUTE_OF_ANSWER: Record<string, string> = Object.fromEntries(
  ENTRIES.filter(([, { isRepetition }]) => !isRepetition).map(
    ([key, { answer, member, attribute = key }]) => [answer ?? member, attribute],
  ),
);

/** In the order in which a sign-up asks for them. */
export const SIGNUP_ATTRIBUTES = [...new Set(Object.values(ATTRIBUTE_OF_ANSWER))];

/** What stands in a field while it is empty, by the names that `getPlaceholder` knows. */
export const PLACEHOLDERS: Record<string, { text: string; attribute: string }> = Object.fromEntries(
  ENTRIES.map(([key, { placeholder, placeholderKey = key, attribute = placeholderKey }]) => [
    placeholderKey,
    { text: placeholder, attribute },
  ]),
);
