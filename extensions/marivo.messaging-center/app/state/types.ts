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
