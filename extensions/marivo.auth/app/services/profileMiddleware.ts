import type { Middleware } from 'redux';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { before, priorities, setPriority } from '~/platform/app-builder';
import { update } from '~/platform/resource-store';
import { USER_PROFILE_SCHEMA } from '../schemas';
import { userProfileUpdated } from '../state/actions';
import { USER_PROFILE_UPDATE } from '../state/actionTypes';
import { areAnonymousUsersEnabled, keepAnonymousProfile } from './anonymousUser';
import { fetchUserProfile } from './loads';
import { pointsAccount } from './pointsAccount';
import type { updateProfile } from './profile';

/** Sends a profile update to the backend; its dispatch gives the backend's answer. */
export const userProfileUpdateMiddleware: Middleware =
  ({ dispatch }) =>
  (next) =>
  (action) => {
    const { type, payload } = action as ReturnType<typeof updateProfile>;
    if (type !== USER_PROFILE_UPDATE) return next(action);
    const { updates, user } = payload;
    const item = { ...updates, id: user?.id ?? '', type: USER_PROFILE_SCHEMA };
    const result = (dispatch as AppDispatch)(update(USER_PROFILE_SCHEMA, item));
    const announce = (member: unknown) => dispatch(userProfileUpdated(user, member));
    result.then(
      (answer) => {
        announce(answer?.payload?.data?.attributes ?? user);
        // Some fields bring points when they are filled in for the first time.
        (dispatch as AppDispatch)(pointsAccount.performReload()).catch(() => undefined);
      },
      () => announce(user),
    );
    return result;
  };

/** The profile of a member without an account stays on the phone. */
export const updateAnonymousUserProfile: Middleware = setPriority(
  ({ dispatch, getState }) =>
    (next) =>
    (action) => {
      const { type, payload } = action as ReturnType<typeof updateProfile>;
      if (type !== USER_PROFILE_UPDATE || !areAnonymousUsersEnabled(getState())) {
        return next(action);
      }
      return keepAnonymousProfile(payload).then(() =>
        (dispatch as AppDispatch)(fetchUserProfile()).catch(() =>
          console.warn('The profile was kept, but could not be loaded again'),
        ),
      );
    },
  before(priorities.DEFAULT),
);
