import { areAnonymousUsersEnabled } from '~/extensions/marivo.auth/app/services/anonymousUser';
import { getUser } from '~/extensions/marivo.auth/app/state/selectors';

/** What members without an account enter never reaches the backend, so no password would hold. */
export function canSetFirstPassword(state: unknown): boolean {
  const user = getUser(state);
  return (
    !user?.has_password && Boolean(user?.allow_set_password) && !areAnonymousUsersEnabled(state)
  );
}
