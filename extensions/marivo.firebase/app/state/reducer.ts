import { combineReducers } from 'redux';
import { save } from '~/platform/persistence';
import { ext } from '../const';
import * as actions from './actions';

const lastPushNotificationId = (
  state: string | null = null,
  action: actions.PushAction,
): string | null =>
  action.type === actions.SET_LAST_PUSH_NOTIFICATION_ID
    ? (action.payload?.notificationId ?? null)
    : state;

function receivedDynamicLink(state = '', action: actions.PushAction): string {
  if (action.type === actions.DYNAMIC_LINK_RECEIVED) return action.payload?.receivedLink ?? '';
  return action.type === actions.DYNAMIC_LINK_RESET ? '' : state;
}

save(ext(), 'lastPushNotificationId');
save(ext(), 'receivedDynamicLink');

export const reducer = combineReducers({ lastPushNotificationId, receivedDynamicLink });
