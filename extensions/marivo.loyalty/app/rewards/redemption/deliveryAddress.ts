import type { CustomUserField, UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { getStreetLine } from '../../shared/getStreetLine';

/** The address that the member types. */
export interface TypedAddress {
  street: string;
  cityCode: string;
  city: string;
}

export const getTypedAddress = (user: Partial<UserRecord> = {}): TypedAddress => ({
  street: getStreetLine(user.address),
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
  return { ...user.address, street: getStreetLine(user.address), ...Object.fromEntries(fields) };
}
