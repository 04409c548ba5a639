import type { Sent } from '~/platform/http';
import type { AttributeSetting, SettingsGroup } from '../state/settings';

/** The member's attributes as the settings name them, in the order in which a login asks for them. */
export const MEMBER_ATTRIBUTES = [
  'email',
  'name',
  'gender',
  'birthday',
  'customer_id',
  'phone',
  'city',
  'city_code',
  'street',
  'street_number',
  'state',
  'country',
] as const;

export type MemberAttribute = (typeof MEMBER_ATTRIBUTES)[number];

/** The attributes that the account's record keeps in its address. */
export const ADDRESS_KEYS = [
  'street',
  'street_number',
  'city',
  'city_code',
  'state',
  'country',
] as const satisfies MemberAttribute[];

export type AddressKey = (typeof ADDRESS_KEYS)[number];

export const isAddressKey = (key: string): key is AddressKey =>
  (ADDRESS_KEYS as readonly string[]).includes(key);

/** The fields of the account's record that have another name than their attribute. */
const ATTRIBUTE_OF_FIELD = {
  first_name: 'name',
  last_name: 'name',
  phone_number: 'phone',
} as const;

export type MemberField =
  Exclude<MemberAttribute, 'name' | 'phone'> | keyof typeof ATTRIBUTE_OF_FIELD;

/** What the account's record says of the member. */
export type MemberRecord = { [Field in Exclude<MemberField, AddressKey>]?: string } & {
  address?: { [Part in AddressKey]?: string };
};

export const getMemberField = (user: MemberRecord, field: MemberField) =>
  isAddressKey(field) ? user.address?.[field] : user[field];

const NO_SETTING: Sent<AttributeSetting> = {};

/** By the name of the attribute or of its field. Anything but a record says nothing about it. */
export function getAttributeSetting(
  authSettings: SettingsGroup<'auth'> | null | undefined,
  key: string,
): Sent<AttributeSetting> {
  const attribute = (ATTRIBUTE_OF_FIELD as Record<string, MemberAttribute>)[key] ?? key;
  const setting = authSettings?.attributes?.[attribute];
  return typeof setting === 'object' && setting ? setting : NO_SETTING;
}
