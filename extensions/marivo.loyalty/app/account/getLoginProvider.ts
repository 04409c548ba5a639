import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';

/** Through whom the member logs in; the empty text for an own password. */
export function getLoginProvider(user?: UserRecord): string {
  if (user?.is_logged_in_with_facebook) return 'Facebook';
  if (user?.is_logged_in_with_google) return 'Google';
  return user?.is_logged_in_with_apple_id ? 'Apple' : '';
}
