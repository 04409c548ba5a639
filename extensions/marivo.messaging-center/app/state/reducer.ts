import { combineReducers, type UnknownAction } from 'redux';
import { forceStateRehydration, save } from '~/platform/persistence';
import { resource } from '~/platform/resource-store';
import { ext } from '../const';
import * as actions from './actions';

type Action = UnknownAction & { payload?: any };

function lastNotification(state: object = {}, action: Action) {
  if (action.type === actions.NOTIFICATION_RECEIVED) return { notificationContent: action };
  return action.type === actions.USER_NOTIFIED ? {} : state;
}

const pushPermissionDialogStatus = (state: object = {}, action: Action) =>
  action.type === actions.SHOW_PUSH_NOTIFICATION_DIALOG ? action.payload : state;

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
