import type { CustomUserField, UserRecord } from '~/extensions/marivo.auth/app/state/types';

/** The address that the member types. */
export interface TypedAddress {
  street: string;
  cityCode: string;
  city: string;
}

export const getTypedAddress = ({ address }: Partial<UserRecord> = {}): TypedAddress => ({
  street: address?.street ?? '',
  cityCode: address?.city_code ?? '',
  city: address?.city ?? '',
});

/** The member's stored address with all custom fields, as a client's address text may name them. */
export function getAddressData(
  user: Partial<UserRecord> = {},
  definitions: CustomUserField[] = [],
): Record<string, any> {
  const fields = (user.custom_fields ?? []).map(({ key, value }) => {
    const definition = definitions.find((candidate) => candidate.key === key);
    const choices = definition?.type === 'select' ? definition.metadata?.choices : undefined;
    return [key, choices?.find((choice) => choice.value === value)?.title ?? value];
  });
  return { ...user.address, ...Object.fromEntries(fields) };
}
