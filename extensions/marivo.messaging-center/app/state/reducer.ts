/*
 * Keeps the last push received, the inbox and whether the permission dialog is visible. The inbox
 * and the dialog's state are saved and restored, while the last push is not registered for saving.
 */
import { combineReducers, type UnknownAction } from 'redux';
import { forceStateRehydration, save } from '~/platform/persistence';
import { resource } from '~/platform/resource-store';
import { ext } from '../const';
import * as actions from './actions';
import type { PushRecord } from './types';

type Action = UnknownAction & { payload?: { visible: boolean } };

interface LastNotification {
  notificationContent?: { content: PushRecord };
}

/**
 * A newer push replaces the one before, and USER_NOTIFIED clears it.
 */
function lastNotification(state: LastNotification = {}, action: Action): LastNotification {
  if (action.type === actions.NOTIFICATION_RECEIVED) {
    return { notificationContent: action as ReturnType<typeof actions.notificationReceived> };
  }
  return action.type === actions.USER_NOTIFIED ? {} : state;
}

/**
 * The payload becomes the new state as it is. Other actions, and one without a payload, leave the
 * state alone.
 */
const pushPermissionDialogStatus = (
  state: { visible?: boolean } = {},
  action: Action,
): { visible?: boolean } =>
  (action.type === actions.SHOW_PUSH_NOTIFICATION_DIALOG && action.payload) || state;

// The names have to match those in the rehydration keys of the reducer below.
save(ext(), 'messages');
save(ext(), 'pushPermissionDialogStatus');

export const reducer = combineReducers({
  lastNotification,
  messages: forceStateRehydration([ext(), 'messages'], resource(actions.MESSAGES_SCHEMA)),
  pushPermissionDialogStatus: forceStateRehydration(
    [ext(), 'pushPermissionDialogStatus'],
    pushPermissionDialogStatus,
  ),
});
