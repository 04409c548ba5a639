/*
 * Names the actions and resources through which the screens, the middlewares and the reducer of
 * the messages work together. Most creators return plain actions, while fetchMessages and
 * readAllMessages are thunks that start a request in the resource store.
 */
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { find } from '~/platform/resource-store';
import { ext } from '../const';
import type { PushRecord } from './types';

export const NOTIFICATION_RECEIVED = ext('NOTIFICATION_RECEIVED');
export const USER_NOTIFIED = ext('USER_NOTIFIED');
export const REQUEST_PUSH_PERMISSION = ext('REQUEST_PUSH_PERMISSION');
export const SHOW_PUSH_NOTIFICATION = ext('SHOW_PUSH_NOTIFICATION');
export const SHOW_PUSH_NOTIFICATION_DIALOG = ext('SHOW_PUSH_NOTIFICATION_DIALOG');
export const OPEN_AFTER_LOGIN = ext('OPEN_AFTER_LOGIN');

export const MESSAGES_SCHEMA = ext('messages');
export const MESSAGES_ALL_READ_SCHEMA = ext('messages-all-read');

/**
 * The content lies on the action itself and not in a payload, because the reducer keeps the whole
 * action and its state type expects the field there.
 */
export const notificationReceived = (content: PushRecord) => ({
  type: NOTIFICATION_RECEIVED,
  content,
});
export const userNotified = () => ({ type: USER_NOTIFIED });
export const showPushNotification = (notification: PushRecord) => ({
  type: SHOW_PUSH_NOTIFICATION,
  payload: { notification },
});
/** For a push that the member wants to see: at once, or when what stands before the app is done. */
export const openAfterLogin = (notificationData: PushRecord) => ({
  type: OPEN_AFTER_LOGIN,
  payload: { notificationData },
});
export const setIsPushPermissionDialogVisible = (visible: boolean) => ({
  type: SHOW_PUSH_NOTIFICATION_DIALOG,
  payload: { visible },
});

/**
 * Returns nothing, so a caller can't wait for the answer. Code that needs the fresh inbox has to
 * await find itself, as archiveMessages does.
 */
export const fetchMessages = () => (dispatch: AppDispatch) => {
  dispatch(find(MESSAGES_SCHEMA));
};
export const readAllMessages = () => (dispatch: AppDispatch) => {
  dispatch(find(MESSAGES_ALL_READ_SCHEMA));
};
