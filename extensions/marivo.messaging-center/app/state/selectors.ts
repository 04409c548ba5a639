/*
 * Reads the messaging slice for the latest push, the inbox and the push dialog. A push without
 * stored content gives undefined instead of an error.
 */
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { getStatus } from '~/platform/resource-store';
import { ext } from '../const';
import type { reducer } from './reducer';
import type { InboxMessage, PushRecord } from './types';

type State = unknown;

const sliceOf = sliceReader<typeof reducer>(ext());

export const getLastNotification = (state: State): PushRecord | undefined =>
  sliceOf(state).lastNotification.notificationContent?.content;
export function getMessages(state: State): InboxMessage[] | undefined {
  const { messages } = sliceOf(state);
  // An empty inbox also gives undefined, so callers tell loading, failed and empty apart through
  // getMessagesStatus.
  return Array.isArray(messages) && messages.length > 0 ? messages : undefined;
}
export const getMessagesStatus = (state: State) => getStatus(sliceOf(state).messages);
export const getIsPushPermissionDialogVisible = (state: State): boolean | undefined =>
  sliceOf(state).pushPermissionDialogStatus.visible;
