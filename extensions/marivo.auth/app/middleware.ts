import type { Middleware } from 'redux';
import { callBackend } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { restartApp } from '~/extensions/trellik.application/app/state/actions';
import { forgetFavorites } from '~/extensions/trellik.favorites/app/state/forgetFavorites';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { before, priorities, setPriority } from '~/platform/app-builder';
import AsyncStorage from '~/platform/device/storage';
import { purgeStore } from '~/platform/persistence';
import { update } from '~/platform/resource-store';
import { USER_PROFILE_SCHEMA } from './schemas';
import { ANONYMOUS_USER_KEY, getAnonymousUser } from './services/getAnonymousUser';
import { loyaltyHeaderMiddleware } from './services/headers';
import { fetchUserProfile } from './services/loads';
import type { logout, updateProfile } from './services/profile';
import { clearSession } from './services/session';
import { userProfileUpdated } from './state/actions';
import { LOGOUT, USER_PROFILE_UPDATE } from './state/actionTypes';
import { setCustomUserStorage } from './state/anonymousUser';
import { getAccessToken, getPelnaSettings } from './state/selectors';

const LAST_RESTART_KEY = 'LAST_RESTART_TIME';

const areAnonymousUsersEnabled = (state: unknown) =>
  getPelnaSettings(state, 'auth')?.enabled_anonymous_users === true;

/** Sends a profile update to the backend; its dispatch gives the backend's answer. */
const userProfileUpdateMiddleware: Middleware =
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
      (answer) => announce(answer?.payload?.data?.attributes ?? user),
      () => announce(user),
    );
    return result;
  };

function sendLogoutNotice(token: string | null) {
  callBackend('/users/logout/', {
    method: 'POST',
    // The restart must not cut it off.
    keepalive: true,
    token,
  }).catch(() => undefined);
}

/** Each step runs even when one before it has failed: nothing of the member may stay behind. */
async function leaveNothingBehind(state: unknown, restart: () => void) {
  const steps = [
    purgeStore,
    clearSession,
    () => forgetFavorites(state),
    () => AsyncStorage.setItem(LAST_RESTART_KEY, String(Date.now())),
  ];
  for (const step of steps) {
    try {
      await step();
    } catch (error) {
      console.warn('A step of the logout failed', error);
    }
  }
  restart();
}

const removeAnonymousProfile = () =>
  AsyncStorage.removeItem(ANONYMOUS_USER_KEY).catch((error) =>
    console.warn('The anonymous profile could not be removed', error),
  );

const logoutMiddleware: Middleware = setPriority(
  ({ dispatch, getState }) =>
    (next) =>
    (action) => {
      const { type, payload } = action as ReturnType<typeof logout>;
      if (type !== LOGOUT) return next(action);
      // The reducers empty the session below, and the notice is its last request.
      if (payload?.skipPrivacyLog !== true) sendLogoutNotice(getAccessToken(getState()));
      const endSession = () => {
        leaveNothingBehind(getState(), () => dispatch(restartApp()));
        return next(action);
      };
      return areAnonymousUsersEnabled(getState())
        ? removeAnonymousProfile().then(endSession)
        : endSession();
    },
  priorities.AUTH,
);

async function keepAnonymousProfile(updates: Record<string, unknown>) {
  const { image, ...fields } = updates;
  const photos = typeof image === 'string' && {
    photos: [{ id: 1, order: 1, photo_url: `data:image/png;base64,${image}` }],
  };
  const profile = { ...(await getAnonymousUser()), ...fields, ...photos };
  setCustomUserStorage(profile);
  AsyncStorage.setItem(ANONYMOUS_USER_KEY, JSON.stringify(profile)).catch((error) =>
    console.warn('The anonymous profile could not be stored', error),
  );
}

/** The profile of a member without an account stays on the phone. */
export const updateAnonymousUserProfile: Middleware = setPriority(
  ({ dispatch, getState }) =>
    (next) =>
    (action) => {
      const { type, payload } = action as ReturnType<typeof updateProfile>;
      if (type !== USER_PROFILE_UPDATE || !areAnonymousUsersEnabled(getState())) {
        return next(action);
      }
      return keepAnonymousProfile(payload.updates).then(() =>
        (dispatch as AppDispatch)(fetchUserProfile()).catch(() =>
          console.warn('The profile was kept, but could not be loaded again'),
        ),
      );
    },
  before(priorities.DEFAULT),
);

export const middleware = [
  userProfileUpdateMiddleware,
  loyaltyHeaderMiddleware,
  logoutMiddleware,
  updateAnonymousUserProfile,
];
