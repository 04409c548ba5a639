/*
 * Flattens a push into one record; `data` wins over equal names in `notification`, and `messageId`
 * over both.
 */
import type { PushRecord } from '~/extensions/marivo.messaging-center/app/state/types';
import type { PushMessage } from '~/platform/device/push';

export const createPushRecord = ({ notification, data, messageId }: PushMessage): PushRecord => ({
  ...notification,
  ...data,
  messageId,
});
