import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { getStoredValue } from './edit/customFields';

export const readPath = (record: unknown, path: string[]) =>
  path.reduce((value: any, key) => value?.[key], record);

/** What the member's record says under "user.address.city" or "custom_user_field.newsletter". */
export function getStoredAttribute(user: UserRecord | undefined, key: string): unknown {
  const [source, ...path] = key.split('.');
  if (source === 'user') return readPath(user, path) ?? '';
  return source === 'custom_user_field' ? (getStoredValue(user, path.at(-1) ?? '') ?? '') : '';
}
