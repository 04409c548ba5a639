import type { UnknownAction } from 'redux';
import type { PushRecord } from '~/extensions/marivo.messaging-center/app/state/types';
import { ext } from '../const';

export const PUSH_NOTIFICATION_CLICKED = ext('PUSH_NOTIFICATION_CLICKED');
export const KEEP_PUSH = ext('KEEP_PUSH');
export const SET_RESTART_TIME = ext('SET_RESTART_TIME');
export const SET_MEMBER = ext('SET_MEMBER');
export const SET_LAST_PUSH_NOTIFICATION_ID = ext('SET_LAST_PUSH_NOTIFICATION_ID');
export const DYNAMIC_LINK_RECEIVED = ext('DYNAMIC_LINK_RECEIVED');
export const DYNAMIC_LINK_RESET = ext('DYNAMIC_LINK_RESET');

/** Whatever passes the store: of these members an action has those that belong to it. */
export type PushAction = UnknownAction & {
  payload?: {
    notificationData?: PushRecord;
    notificationId?: string;
    receivedLink?: string;
    memberId?: string;
    restartTime?: number;
  };
};

export const pushNotificationClicked = (notificationData: PushRecord) => ({
  type: PUSH_NOTIFICATION_CLICKED,
  payload: { notificationData },
});
/** Hands a push whose target the member hasn't done with to the next run of the app. */
export const keepPush = (notificationData?: PushRecord) => ({
  type: KEEP_PUSH,
  payload: { notificationData },
});
/** When the app has restarted itself after it had dealt with what started it; 0 when it hasn't. */
export const setRestartTime = (restartTime: number) => ({
  type: SET_RESTART_TIME,
  payload: { restartTime },
});
/** Whom the pushes of this phone are for. */
export const setMember = (memberId: string) => ({ type: SET_MEMBER, payload: { memberId } });
export const setLastPushNotificationId = (notificationId?: string) => ({
  type: SET_LAST_PUSH_NOTIFICATION_ID,
  payload: { notificationId },
});
export const setDynamicLinkReceived = (receivedLink: string) => ({
  type: DYNAMIC_LINK_RECEIVED,
  payload: { receivedLink },
});
export const resetDynamicLink = () => ({ type: DYNAMIC_LINK_RESET });
