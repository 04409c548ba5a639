/*
 * Picks attachments out of a feed item by kind. The first entry of a list counts as the lead, so
 * the lead image and the rest from `getImageAttachments` never overlap. An item without
 * attachments gives undefined, false or an empty list.
 */
import type { FeedAttachment, FeedItem } from '../state/types';

export type AttachmentKind = 'image' | 'video';

/**
 * The kind is the start of the field's name: 'image' reads `imageAttachments`.
 */
export const getAttachments = (
  item: FeedItem,
  kind: AttachmentKind,
): FeedAttachment[] | undefined => item[`${kind}Attachments`];

/** The first attachment of a kind, which stands above the text. */
export const getLeadAttachment = (
  item: FeedItem,
  kind: AttachmentKind,
): FeedAttachment | undefined => getAttachments(item, kind)?.[0];

export const isLeadAttachment = (
  item: FeedItem,
  attachmentId: string,
  kind: AttachmentKind,
): boolean => {
  const lead = getLeadAttachment(item, kind);
  return lead !== undefined && lead.id === attachmentId;
};

/** All pictures but the first. */
export const getImageAttachments = (item: FeedItem): FeedAttachment[] =>
  getAttachments(item, 'image')?.slice(1) ?? [];

export const getLeadImageUrl = (item: FeedItem): string | undefined =>
  getLeadAttachment(item, 'image')?.src;
