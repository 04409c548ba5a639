import type { TextInputProps } from '~/platform/kit';
import type { RegisterState } from './types';

type TextMember = {
  [Name in keyof RegisterState]: RegisterState[Name] extends string ? Name : never;
}[keyof RegisterState];

export interface TextField {
  /** Where the form keeps the text. */
  member: TextMember;
  /** Among the placeholders. */
  placeholderKey: string;
  testID?: string;
  props?: TextInputProps;
}

const noCapitals = { autoCapitalize: 'none' } as const;
const email = { ...noCapitals, keyboardType: 'email-address' } as const;
const password = { ...noCapitals, secureTextEntry: true, autoComplete: 'new-password' } as const;

/** Attributes that are typed, by key. */
export const TEXT_FIELDS: Record<string, TextField> = {
  email: {
    member: 'email',
    placeholderKey: 'email',
    testID: 'auth.input.email',
    props: { ...email, autoComplete: 'email' },
  },
  emailRepeat: { member: 'emailRepeat', placeholderKey: 'email_repeat', props: email },
  password: {
    member: 'password',
    placeholderKey: 'password',
    testID: 'auth.input.password',
    props: password,
  },
  passwordRepeat: {
    member: 'passwordRepeat',
    placeholderKey: 'password_repeat',
    testID: 'auth.input.passwordRepeat',
    props: password,
  },
  firstName: {
    member: 'firstName',
    placeholderKey: 'first_name',
    testID: 'auth.input.firstName',
    props: { autoComplete: 'given-name' },
  },
  lastName: {
    member: 'lastName',
    placeholderKey: 'last_name',
    testID: 'auth.input.lastName',
    props: { autoComplete: 'family-name' },
  },
  city: { member: 'city', placeholderKey: 'city', testID: 'auth.input.city' },
  city_code: {
    member: 'cityCode',
    placeholderKey: 'city_code',
    testID: 'auth.input.cityCode',
    props: { ...noCapitals, keyboardType: 'numeric', autoComplete: 'postal-code' },
  },
  street: {
    member: 'street',
    placeholderKey: 'street',
    testID: 'auth.input.street',
    props: { autoComplete: 'street-address' },
  },
  street_number: {
    member: 'streetNumber',
    placeholderKey: 'street_number',
    testID: 'auth.input.streetNumber',
    props: noCapitals,
  },
  state: { member: 'state', placeholderKey: 'state', testID: 'auth.input.state' },
  customer_id: {
    member: 'customerId',
    placeholderKey: 'customer_id',
    testID: 'auth.input.customerId',
    props: noCapitals,
  },
  phone: {
    member: 'phone',
    placeholderKey: 'phone',
    testID: 'auth.input.phone',
    props: { ...noCapitals, keyboardType: 'phone-pad', autoComplete: 'tel' },
  },
};

/** Translation keys by the names that `getPlaceholder` knows. */
export const PLACEHOLDERS: Record<string, string> = {
  email: 'registerScreen.placeholderEmail',
  email_repeat: 'registerScreen.placeholderEmailRepeat',
  first_name: 'registerScreen.placeholderFirstName',
  last_name: 'registerScreen.placeholderLastName',
  password: 'registerScreen.placeholderPassword',
  password_repeat: 'registerScreen.placeholderPasswordRepeat',
  customer_id: 'customerIdPlaceholder',
  city: 'cityPlaceholder',
  country: 'countryPicker.buttonText',
  city_code: 'cityCodePlaceholder',
  street_number: 'streetNumberPlaceholder',
  state: 'statePlaceholder',
  street: 'streetPlaceholder',
  gender: 'registerScreen.placeholderGender',
  birthday: 'registerScreen.placeholderBirthday',
  phone: 'registerScreen.placeholderPhoneNumber',
};
