import type { FeedAttachment, FeedItem } from '../state/types';

/** "image" or "video"; feeds may bring others. */
type Kind = string;

export const getAttachments = (item: FeedItem, kind: Kind): FeedAttachment[] | undefined =>
  (item as unknown as Record<string, FeedAttachment[] | undefined>)[`${kind}Attachments`];

/** The first attachment of a kind, which stands above the text. */
export const getLeadAttachment = (item: FeedItem, kind: Kind): FeedAttachment | undefined =>
  getAttachments(item, kind)?.[0];

export const isLeadAttachment = (item: FeedItem, attachmentId: string, kind: Kind): boolean => {
  const lead = getLeadAttachment(item, kind);
  return lead !== undefined && lead.id === attachmentId;
};

/** All pictures but the first. */
export const getImageAttachments = (item: FeedItem): FeedAttachment[] =>
  getAttachments(item, 'image')?.slice(1) ?? [];

export const getLeadImageUrl = (item: FeedItem): string | undefined =>
  getLeadAttachment(item, 'image')?.src;
