import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { getDateFormat } from '~/extensions/marivo.pelnova/app/services/format/dateFormat';
import { getCurrentCountry } from '../country/getCurrentCountry';
import { SetupScreenConfig } from '../country/SetupScreenConfig';
import { getChosen } from '../services/customAnswers';
import type { AddressKey, MemberField } from '../services/memberAttributes';
import { PLACEHOLDER } from './answers';
import type { RegisterState } from './types';

dayjs.extend(customParseFormat);

const SERVER_FORMAT = 'YYYY-MM-DD';

export const toServerDate = (date: string) =>
  dayjs(date, getDateFormat().date).format(SERVER_FORMAT);
export const toAppDate = (date?: string) =>
  date ? dayjs(date, SERVER_FORMAT).format(getDateFormat().date) : '';

const withoutEmpty = (fields: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value));

function getAddress({ street, city, cityCode, country, streetNumber, state }: RegisterState) {
  const residence = SetupScreenConfig.isResidenceCountry() ? getCurrentCountry() : '';
  const parts: Record<AddressKey, unknown> = {
    street,
    city,
    city_code: cityCode,
    country: country.cca2 || residence,
    street_number: streetNumber,
    state,
  };
  const address = withoutEmpty(parts);
  return Object.keys(address).length > 0 ? address : undefined;
}

function getCustomFields({ customUserFields }: RegisterState) {
  const fields = Object.entries(customUserFields)
    .map(([key, answer]) => ({ key, value: getChosen(answer)?.value ?? answer }))
    .filter(({ value }) => value !== PLACEHOLDER);
  return fields.length > 0 ? fields : undefined;
}

/** What the member has filled in, as the backend takes it. */
export function getRequestBody(form: RegisterState): Record<string, unknown> {
  const { firstName, lastName, selectedGender, birthday } = form;
  const fields: Record<Exclude<MemberField, AddressKey>, unknown> = {
    email: form.email,
    first_name: lastName && firstName,
    last_name: firstName && lastName,
    customer_id: form.customerId,
    gender: selectedGender?.value,
    birthday: birthday && toServerDate(birthday),
    phone_number: form.phone,
  };
  return withoutEmpty({
    password: form.password,
    ...fields,
    address: getAddress(form),
    custom_fields: getCustomFields(form),
  });
}
