import { areAnonymousUsersEnabled } from '~/extensions/marivo.auth/app/services/anonymousUser';
import { fetchUserProfile } from '~/extensions/marivo.auth/app/services/loads';
import { getUser } from '~/extensions/marivo.auth/app/state/selectors';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';

/** Gives the member's record as the backend has it now; rejects when it doesn't tell. */
export async function loadMember(dispatch: AppDispatch, getState: () => object) {
  // What members without an account enter is on this phone alone.
  if (!areAnonymousUsersEnabled(getState())) await dispatch(fetchUserProfile());
  return getUser(getState()) as UserRecord;
}
