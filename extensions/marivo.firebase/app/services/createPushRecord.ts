import type { DeepLinkPayload } from '~/extensions/marivo.pelnova/app/services/links/getDeepLinkAction';
import type { PushMessage } from '~/platform/device/push';

/** A push as one flat record; data keys win over the displayed part. */
export interface PushRecord extends DeepLinkPayload {
  title?: string;
  body?: string;
  /** "open_congrats_modal" marks a push that carries a congratulation. */
  action?: string;
  messageId?: string;
}

export const createPushRecord = ({ notification, data, messageId }: PushMessage): PushRecord => ({
  ...notification,
  ...data,
  messageId,
});
