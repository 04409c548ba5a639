import { isEmptyValue } from '~/extensions/marivo.auth/app/services/isEmptyValue';

/** Whether a field holds anything. Numbers and flags come from stored records and options. */
export const hasContent = (value: unknown) =>
  typeof value === 'number' || typeof value === 'boolean' || !isEmptyValue(value);
