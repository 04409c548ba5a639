import type { Middleware } from 'redux';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { before, priorities, setPriority } from '~/platform/app-builder';
import { inTime } from '~/platform/device/in-time';
import { loaded, update } from '~/platform/resource-store';
import { USER_PROFILE_SCHEMA } from '../schemas';
import { userProfileUpdated } from '../state/actions';
import { USER_PROFILE_UPDATE } from '../state/actionTypes';
import { getUser } from '../state/selectors';
import { areAnonymousUsersEnabled, keepAnonymousProfile } from './anonymousUser';
import { fetchUserProfile } from './loads';
import { pointsAccount } from './pointsAccount';
import type { ProfileUpdate, updateProfile } from './profile';

/** Milliseconds for which an update that has been taken waits for the new record. */
const LONGEST_WAIT = 10_000;

/**
 * Sends a profile update. Gives an answer with the new record, which is loaded where the backend
 * answers with nothing, or with the changed fields alone.
 */
const sendUpdate =
  ({ updates, user }: ProfileUpdate) =>
  async (dispatch: AppDispatch, getState: () => object) => {
    const old = Object.entries(getUser(getState()) ?? {});
    const item = { ...updates, id: user?.id ?? '', type: USER_PROFILE_SCHEMA };
    let answer = await dispatch(update(USER_PROFILE_SCHEMA, item));
    const { data } = answer?.payload ?? {};
    if (data?.attributes) {
      const known = { ...item, ...data.attributes };
      if (old.every(([field]) => field in known)) return answer;
      // The store has taken some fields for all, and the new record may not come.
      const attributes = { ...Object.fromEntries(old), ...data.attributes };
      answer = dispatch(loaded({ data: { ...data, attributes } }, USER_PROFILE_SCHEMA));
    }
    return inTime(dispatch(fetchUserProfile()), LONGEST_WAIT).catch(() => answer);
  };

/** Sends a profile update to the backend; its dispatch gives the backend's answer. */
export const userProfileUpdateMiddleware: Middleware =
  ({ dispatch }) =>
  (next) =>
  (action) => {
    const { type, payload } = action as ReturnType<typeof updateProfile>;
    if (type !== USER_PROFILE_UPDATE) return next(action);
    const { user } = payload;
    const result = (dispatch as AppDispatch)(sendUpdate(payload));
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
