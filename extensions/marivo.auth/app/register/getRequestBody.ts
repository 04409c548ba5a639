/*
 * Turns the state of the register form into the body of a request. Typed answers arrive under the
 * keys of their fields, the rest is added by hand, empty values are dropped, and address parts
 * move into an object of their own.
 */
import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { getDateFormat } from '~/extensions/marivo.pelnova/app/services/format/dateFormat';
import { getCurrentCountry } from '../country/getCurrentCountry';
import { SetupScreenConfig } from '../country/SetupScreenConfig';
import { getChosen, PLACEHOLDER } from '../services/customAnswers';
import { isAddressKey } from '../services/memberAttributes';
import { getTypedAnswers } from './signupFields';
import type { RegisterState } from './types';

// Without the plugin dayjs ignores the format given for parsing and may misread a date in the
// app's format.
dayjs.extend(customParseFormat);

const SERVER_FORMAT = 'YYYY-MM-DD';

export const toServerDate = (date: string) =>
  dayjs(date, getDateFormat().date).format(SERVER_FORMAT);
export const toAppDate = (date?: string) =>
  date ? dayjs(date, SERVER_FORMAT).format(getDateFormat().date) : '';

/**
 * A choice is sent as its value, any other answer as it stands. Undefined instead of an empty list
 * lets the caller's filter drop the key.
 */
function getCustomFields({ customUserFields }: RegisterState) {
  const fields = Object.entries(customUserFields)
    .map(([key, answer]) => ({ key, value: getChosen(answer)?.value ?? answer }))
    .filter(({ value }) => value !== PLACEHOLDER);
  return fields.length > 0 ? fields : undefined;
}

/** What the member has filled in, as the backend takes it. */
export function getRequestBody(form: RegisterState): Record<string, unknown> {
  const { selectedGender, birthday, country } = form;
  const { firstName, lastName, phone, ...typed } = getTypedAnswers(form);
  const residence = SetupScreenConfig.isResidenceCountry() ? getCurrentCountry() : '';
  // The name goes out whole or not at all: "Anna" without a last name makes both halves empty, and
  // the filter removes them.
  const fields = Object.entries({
    ...typed,
    first_name: lastName && firstName,
    last_name: firstName && lastName,
    phone_number: phone,
    gender: selectedGender?.value,
    birthday: birthday && toServerDate(birthday),
    country: country.cca2 || residence,
    custom_fields: getCustomFields(form),
  }).filter(([, value]) => value);
  const address = fields.filter(([key]) => isAddressKey(key));
  const others = fields.filter(([key]) => !isAddressKey(key));
  return {
    ...Object.fromEntries(others),
    ...(address.length > 0 && { address: Object.fromEntries(address) }),
  };
}
