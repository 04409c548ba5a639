import type { CustomUserField, UserRecord } from '~/extensions/marivo.auth/app/state/types';

/** The address that the member types. */
export interface TypedAddress {
  street: string;
  cityCode: string;
  city: string;
}

/** The account keeps the house number apart; a parcel needs both in one line. */
const getStreet = ({ address }: Partial<UserRecord>) =>
  address?.street ? [address.street, address.street_number].filter(Boolean).join(' ') : '';

export const getTypedAddress = (user: Partial<UserRecord> = {}): TypedAddress => ({
  street: getStreet(user),
  cityCode: user.address?.city_code ?? '',
  city: user.address?.city ?? '',
});

/** The member's stored address with all custom fields, as a client's address text may name them. */
export function getAddressData(
  user: Partial<UserRecord> = {},
  definitions: CustomUserField[] = [],
): Record<string, unknown> {
  const fields = (user.custom_fields ?? []).map(({ key, value }) => {
    const definition = definitions.find((candidate) => candidate.key === key);
    const choices = definition?.type === 'select' ? definition.metadata?.choices : undefined;
    return [key, choices?.find((choice) => choice.value === value)?.title ?? value];
  });
  return { ...user.address, street: getStreet(user), ...Object.fromEntries(fields) };
}
