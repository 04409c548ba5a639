import type { Middleware } from 'redux';
import { callBackend } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { restartApp } from '~/extensions/trellik.application/app/state/actions';
import { forgetFavorites } from '~/extensions/trellik.favorites/app/state/forgetFavorites';
import { priorities, setPriority } from '~/platform/app-builder';
import AsyncStorage from '~/platform/device/storage';
import { purgeStore } from '~/platform/persistence';
import { LOGOUT } from '../state/actionTypes';
import { getAccessToken } from '../state/selectors';
import { areAnonymousUsersEnabled, removeAnonymousProfile } from './anonymousUser';
import { forgetAppleName } from './appleName';
import type { logout } from './profile';
import { clearSession } from './session';

const LAST_RESTART_KEY = 'LAST_RESTART_TIME';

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
    forgetAppleName,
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

export const logoutMiddleware: Middleware = setPriority(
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
