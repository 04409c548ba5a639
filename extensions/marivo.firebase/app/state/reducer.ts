/*
 * Keeps what the app has to remember about pushes and links, one small reducer for each value. A
 * reducer answers its own action types and returns its old state for the others. The names in the
 * save calls match the keys of combineReducers, so a renamed key has to change in both places.
 */
import { combineReducers } from 'redux';
import type { PushRecord } from '~/extensions/marivo.messaging-center/app/state/types';
import { save } from '~/platform/persistence';
import { ext } from '../const';
import * as actions from './actions';

/**
 * combineReducers rejects undefined, which is why a missing payload member falls back to null, an
 * empty text or 0 in these reducers.
 */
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

/**
 * A click on any push drops the kept one, and so does KEEP_PUSH without data.
 */
function keptPush(state: PushRecord | null = null, action: actions.PushAction): PushRecord | null {
  if (action.type === actions.KEEP_PUSH) return action.payload?.notificationData ?? null;
  return action.type === actions.PUSH_NOTIFICATION_CLICKED ? null : state;
}

const memberId = (state = '', action: actions.PushAction): string =>
  action.type === actions.SET_MEMBER ? (action.payload?.memberId ?? '') : state;

const restartTime = (state = 0, action: actions.PushAction): number =>
  action.type === actions.SET_RESTART_TIME ? (action.payload?.restartTime ?? 0) : state;

save(ext(), 'keptPush');
save(ext(), 'lastPushNotificationId');
save(ext(), 'memberId');
save(ext(), 'receivedDynamicLink');
save(ext(), 'restartTime');

export const reducer = combineReducers({
  keptPush,
  lastPushNotificationId,
  memberId,
  receivedDynamicLink,
  restartTime,
});
