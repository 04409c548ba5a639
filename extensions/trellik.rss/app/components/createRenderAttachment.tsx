import type { ReactNode } from 'react';
import { type HtmlNode, SeAttachment, type Style, View } from '~/platform/kit';
import { type AttachmentKind, isLeadAttachment } from '../services/attachments';
import type { FeedItem } from '../state/types';

/** Draws the attachments in an item's text, but for the lead one, which stands above it. */
export const createRenderAttachment =
  (item: FeedItem, kind: AttachmentKind) =>
  (element: HtmlNode, style: Style, renderElement: (element: HtmlNode) => ReactNode) => {
    const { id } = element.attribs ?? {};
    if (element.name !== 'attachment' || !id) return undefined;
    // Nothing would mean the usual way of drawing.
    if (isLeadAttachment(item, id, kind)) return <View />;
    return (
      <SeAttachment element={element} style={style} renderElement={renderElement} resource={item} />
    );
  };
