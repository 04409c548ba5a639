import { findHouseNumbers } from '~/extensions/marivo.auth/app/services/findHouseNumbers';
import type { MemberRecord } from '~/extensions/marivo.auth/app/services/memberAttributes';

type Address = NonNullable<MemberRecord['address']>;

/**
 * Street and house number as a parcel needs them. The account keeps them apart, though some
 * members type the number into the street as well.
 */
export function getStreetLine(address?: Pick<Address, 'street' | 'street_number'>) {
  const { street = '', street_number } = address ?? {};
  const number = String(street_number ?? '').trim();
  const name = street.trim();
  if (!name || !number) return street;
  if (name.endsWith(` ${number}`) || findHouseNumbers(name).includes(number)) return name;
  // "Mühlgasse 12" and "12/3"
  const isBegun = name.endsWith(` ${Number.parseInt(number, 10)}`);
  return isBegun ? name.replace(/\d+$/, number) : `${name} ${number}`;
}
