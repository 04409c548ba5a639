import type { DeepLinkPayload } from '~/extensions/marivo.pelnova/app/services/links/getDeepLinkAction';

/** One entry of the member's inbox. */
export interface InboxMessage {
  id: string | number;
  message: {
    message_id?: string;
    title?: string;
    text?: string;
    sent_at?: string;
    metadata?: { notification_data?: DeepLinkPayload };
  };
}

/** A push as one flat record; data keys win over the displayed part. */
export interface PushRecord extends DeepLinkPayload {
  title?: string;
  body?: string;
  /** "open_congrats_modal" marks a push that carries a congratulation. */
  action?: string;
  messageId?: string;
  /** Anybody may have written it: it is a link that comes back after the app's own restart. */
  isLink?: boolean;
}
