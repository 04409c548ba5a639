import type { Sent } from '~/platform/http';
import type { AttributeSetting, SettingsGroup } from '../state/settings';
import type { UserRecord } from '../state/types';

type Read = (user: UserRecord) => unknown;

/**
 * The member's attributes as the settings name them, in the order in which they are asked for
 * after a login, and what the account's record says of each. Tables of fields are keyed by them,
 * so that a new one is missed nowhere.
 */
export const MEMBER_ATTRIBUTES = {
  email: ({ email }) => email,
  name: ({ name, first_name, last_name }) => name || (first_name && last_name),
  gender: ({ gender }) => gender,
  birthday: ({ birthday }) => birthday,
  customer_id: ({ customer_id }) => customer_id,
  phone: ({ phone_number }) => phone_number,
  city: ({ address }) => address?.city,
  city_code: ({ address }) => address?.city_code,
  street: ({ address }) => address?.street,
  street_number: ({ address }) => address?.street_number,
  state: ({ address }) => address?.state,
  country: ({ address }) => address?.country,
} satisfies Record<string, Read>;

export type MemberAttribute = keyof typeof MEMBER_ATTRIBUTES;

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

const NO_SETTING: Sent<AttributeSetting> = {};

/** Anything but a record says nothing about the attribute. */
export function getAttributeSetting(
  authSettings: SettingsGroup<'auth'> | null | undefined,
  key: string,
): Sent<AttributeSetting> {
  const setting = authSettings?.attributes?.[key];
  return typeof setting === 'object' && setting ? setting : NO_SETTING;
}
