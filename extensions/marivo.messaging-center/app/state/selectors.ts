import type { PushRecord } from '~/extensions/marivo.firebase/app/services/createPushRecord';
import { getStatus } from '~/platform/resource-store';
import { ext } from '../const';
import type { InboxMessage } from './types';

type State = any;

export const getLastNotification = (state: State): PushRecord | undefined =>
  state[ext()].lastNotification.notificationContent?.content;
export function getMessages(state: State): InboxMessage[] | undefined {
  const { messages } = state[ext()];
  return Array.isArray(messages) && messages.length > 0 ? messages : undefined;
}
export const getMessagesStatus = (state: State) => getStatus(state[ext()].messages);
export const getIsPushPermissionDialogVisible = (state: State): boolean | undefined =>
  state[ext()].pushPermissionDialogStatus.visible;
