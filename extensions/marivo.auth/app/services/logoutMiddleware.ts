import type { Middleware } from 'redux';
import { callBackend } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { restartApp } from '~/extensions/trellik.application/app/state/actions';
import { forgetFavorites } from '~/extensions/trellik.favorites/app/state/forgetFavorites';
import { priorities, setPriority } from '~/platform/app-builder';
import { untilAlertsAreAnswered } from '~/platform/device/alerts';
import { forgetDocuments, forgetPickedFiles } from '~/platform/device/download';
import { forgetSharedFiles } from '~/platform/device/share';
import AsyncStorage from '~/platform/device/storage';
import { forgetWebPages } from '~/platform/device/web-pages';
import { purgeStore } from '~/platform/persistence';
import { LOGOUT } from '../state/actionTypes';
import { getAccessToken } from '../state/selectors';
import { areAnonymousUsersEnabled, removeAnonymousProfile } from './anonymousUser';
import { forgetAppleName } from './appleName';
import type { logout } from './profile';
import { clearSession } from './session';

const LAST_RESTART_KEY = 'LAST_RESTART_TIME';
/** Milliseconds for which the restart waits at most. */
const NOTICE_TIMEOUT = 2000;

const sendLogoutNotice = (token: string | null) =>
  callBackend('/users/logout/', { method: 'POST', timeoutMs: NOTICE_TIMEOUT, token }).catch(
    () => undefined,
  );

/** Each step runs even when one before it has failed: nothing of the member may stay behind. */
async function leaveNothingBehind(state: unknown, notice: unknown, restart: () => void) {
  const steps = [
    purgeStore,
    clearSession,
    forgetSharedFiles,
    forgetPickedFiles,
    forgetDocuments,
    forgetAppleName,
    () => forgetFavorites(state),
    forgetWebPages,
    // On phones the restart would cut it off, and the login stay valid.
    () => notice,
    // The next run honours the time of the restart for some seconds only.
    untilAlertsAreAnswered,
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

/** The screen stays until the restart, and so does its button. */
let isLeaving = false;

export const logoutMiddleware: Middleware = setPriority(
  ({ dispatch, getState }) =>
    (next) =>
    (action) => {
      const { type, payload } = action as ReturnType<typeof logout>;
      if (type !== LOGOUT || isLeaving) return next(action);
      // The reducers empty the session below, and the notice is its last request.
      const notice =
        payload?.skipPrivacyLog !== true && sendLogoutNotice(getAccessToken(getState()));
      const endSession = () => {
        isLeaving = true;
        leaveNothingBehind(getState(), notice, () => {
          isLeaving = false;
          dispatch(restartApp());
        });
        return next(action);
      };
      return areAnonymousUsersEnabled(getState())
        ? removeAnonymousProfile().then(endSession)
        : endSession();
    },
  priorities.AUTH,
);
