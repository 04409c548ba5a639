import type { ComponentType, ReactNode } from 'react';
import type { Style } from '../engine/kit';
import type { HtmlNode } from './types';

/** A content record with the pictures, films and sounds that its text names. */
export interface HtmlResource {
  imageAttachments?: HtmlAttachment[];
  videoAttachments?: HtmlAttachment[];
  audioAttachments?: HtmlAttachment[];
}

export interface HtmlAttachment {
  id: string | number;
  src: string;
  thumbnailUrl?: string;
}

export interface HtmlElementProps {
  element: HtmlNode;
  /** The whole record of the view that holds the element. */
  style: Style;
  /** Draws an element inside this one. */
  renderElement: (element: HtmlNode) => ReactNode;
  /** The content record that the text belongs to. */
  resource?: object;
}

/** Components for tags that extensions add to content texts. */
export const htmlElements: Record<string, ComponentType<HtmlElementProps>> = {};

/** Draws a tag of content texts with a component; call it at load. */
export function registerHtmlElement(tag: string, component: ComponentType<HtmlElementProps>) {
  htmlElements[tag] = component;
}
