import { getAttributeSetting } from '~/extensions/marivo.auth/app/services/memberAttributes';
import type { EditProfileProps } from './useProfileEditing';

type Rules = Pick<EditProfileProps, 'authExtensionSettings' | 'isEmailAddressChangeable'>;

/** Whether the member may change a field: the name unless the settings forbid it, others if they allow it. */
export function canEditField(
  key: string,
  { authExtensionSettings, isEmailAddressChangeable }: Rules,
): boolean {
  if (key === 'email') return isEmailAddressChangeable();
  const { editable } = getAttributeSetting(authExtensionSettings, key);
  return editable ?? ['first_name', 'last_name'].includes(key);
}
