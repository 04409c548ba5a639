/*
 * Looks up one value of a member by a dotted key whose first part picks the source; a missing
 * value or another source gives an empty text.
 */
import { getCustomFieldValue } from '~/extensions/marivo.auth/app/services/getCustomFieldValue';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { readPath } from '~/platform/http';

/** What the member's record says under "user.address.city" or "custom_user_field.newsletter". */
export function getStoredAttribute(user: UserRecord | undefined, key: string): unknown {
  // "user.address.city" becomes the source "user" and the path ["address", "city"].
  const [source, ...path] = key.split('.');
  if (source === 'user') return readPath(user, path) ?? '';
  return source === 'custom_user_field' ? (getCustomFieldValue(user, path.at(-1) ?? '') ?? '') : '';
}
