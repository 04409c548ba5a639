/*
 * Registers the phone with the backend whenever the push permission is requested. It gets the push
 * token, lets the system ask unless that is postponed, and then sends token, permission and device
 * data. All this runs beside the action, which is passed on at once, so whoever dispatches it
 * learns nothing of the outcome.
 */
import type { Middleware, UnknownAction } from 'redux';
import { getAccessToken } from '~/extensions/marivo.auth/app/state/selectors';
import { getDeviceInfo } from '~/extensions/marivo.pelnova/app/services/device/getDeviceInfo';
import { callBackend } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { priorities, setPriority } from '~/platform/app-builder';
import { getToken, hasPermission, requestPermission } from '~/platform/device/push';
import { REQUEST_PUSH_PERMISSION } from '../state/actions';
import { requestLegacyPushPermssionAndroid } from './requestLegacyPushPermssionAndroid';

/**
 * The permission is read here, after any question to the member, so the backend gets the answer
 * just given.
 */
async function sendFcmRegistrationToken(token: string, accessToken: string | null) {
  const body = {
    fcm_registration_token: token,
    fcm_permission: await hasPermission(),
    ...(await getDeviceInfo(false)),
  };
  await callBackend('/customer-relationships/{appId}/fcm-registration-token/', {
    method: 'POST',
    token: accessToken,
    body,
  });
}

async function register(isPostponed: boolean, getState: () => object) {
  const token = await getToken();
  // Read before the question, which can stay open for long, so the request carries the login from
  // before it.
  const accessToken = getAccessToken(getState());
  if (!isPostponed) {
    // Whatever the member answers, the backend learns the token and the permission.
    await requestPermission().catch(() => undefined);
    // Rejects on iOS, on older Androids and where a channel exists already, which must not stop
    // the registration.
    await requestLegacyPushPermssionAndroid().catch(() => undefined);
  }
  await sendFcmRegistrationToken(token, accessToken);
}

/** Asks the system for the push permission unless postponed, then registers the phone. */
export const pushPermissionMiddleware: Middleware = setPriority(
  ({ getState }) =>
    (next) =>
    (action) => {
      const { type, payload } = action as UnknownAction & { payload?: { isPostponed?: boolean } };
      if (type === REQUEST_PUSH_PERMISSION) {
        // A missing payload counts as not postponed, so the system asks.
        register(payload?.isPostponed === true, getState).catch((error) =>
          console.warn('sendFcmRegistrationToken - error', (error as Error).message),
        );
      }
      return next(action);
    },
  priorities.FIRST,
);
