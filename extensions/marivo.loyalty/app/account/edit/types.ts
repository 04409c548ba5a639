import type { CountryInfo } from '~/extensions/marivo.auth/app/country/getCurrentCountry';

/** What a custom field holds while it is edited: a choice, a shop, a text or a flag. */
export type CustomFieldValues = Record<string, any>;

/** What the member has entered into a profile form. */
export interface ProfileValues {
  first_name?: string;
  last_name?: string;
  customer_id?: string;
  email?: string;
  birthday?: string;
  gender?: string;
  street?: string;
  street_number?: string;
  city?: string;
  city_code?: string;
  state?: string;
  country?: CountryInfo | null;
  customUserFields: CustomFieldValues;
}

export const ADDRESS_KEYS = [
  'street',
  'street_number',
  'city',
  'city_code',
  'state',
  'country',
] as const;
