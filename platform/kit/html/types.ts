import type { ReactNode } from 'react';
import type { GestureResponderEvent } from 'react-native';
import type { Style } from '../engine/kit';

/** A parsed element, or a piece of text (`data`). */
export interface HtmlNode {
  name: string;
  attribs: Record<string, string>;
  children: HtmlNode[];
  parent: HtmlNode | null;
  data?: string;
}

/** What an element renderer needs to know of the element's surroundings. */
export interface PassProps {
  /** "Text" inside a line of text, where no views can stand. */
  parentWrapper: 'Text' | 'View';
  parentTag: string | null;
  /** The tag's own style. */
  tagStyle?: Style;
  tagStyles: Record<string, Style>;
  allowFontScaling?: boolean;
  selectable?: boolean;
  key: string;
}

export type HtmlElementRenderer = (
  attributes: Record<string, string>,
  children: ReactNode,
  convertedStyle: Style,
  passProps: PassProps,
) => ReactNode;

export type ListPrefixRenderer = (index: number, rawItems: HtmlNode[]) => ReactNode;

export interface HtmlOptions {
  /** Asked for every element before `renderers`; nothing means the usual way. */
  renderElement?: (
    element: HtmlNode,
    renderInner: (element: HtmlNode) => ReactNode,
  ) => ReactNode | undefined;
  /** Draw a tag in place of the usual way. */
  renderers?: Record<string, HtmlElementRenderer>;
  listPrefixRenderers?: { ul?: ListPrefixRenderer; ol?: ListPrefixRenderer };
  /** By tag; laid over the base font and under inline styles. */
  tagStyles?: Record<string, Style>;
  onLinkPress?: (event: GestureResponderEvent, href: string) => void;
  allowFontScaling?: boolean;
  selectable?: boolean;
}
