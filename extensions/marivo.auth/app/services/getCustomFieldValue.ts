import type { CustomFieldValue } from '../state/types';

/** What a member's account says in a custom field. */
export const getCustomFieldValue = (
  user: { custom_fields?: CustomFieldValue[] } | undefined,
  key: string,
) => user?.custom_fields?.find((field) => field.key === key)?.value;
