export interface FeedAttachment {
  /** Named by the elements in the item's text that show the attachment. */
  id: string;
  src?: string;
  /** A still picture of a film. */
  thumbnailUrl?: string;
}

/** An entry of an outside feed. */
export interface FeedItem {
  id: string;
  title?: string;
  timeCreated?: string;
  body?: string;
  imageAttachments?: FeedAttachment[];
  videoAttachments?: FeedAttachment[];
}
