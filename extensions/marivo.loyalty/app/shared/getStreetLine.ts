import type { MemberRecord } from '~/extensions/marivo.auth/app/services/memberAttributes';

type Address = NonNullable<MemberRecord['address']>;

/**
 * Street and house number as a parcel needs them. The account keeps them apart, though some
 * members type the number into the street as well.
 */
export function getStreetLine(address?: Pick<Address, 'street' | 'street_number'>) {
  const { street, street_number: number } = address ?? {};
  if (!street) return '';
  return !number || street.trim().endsWith(` ${number}`) ? street : `${street} ${number}`;
}
