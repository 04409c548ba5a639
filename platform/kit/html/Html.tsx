import { type ReactNode, useCallback, useMemo } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { drawInside, type KitProps, type Style, useResolvedStyle } from '../engine/kit';
import { cleanElement } from './cleanElement';
import { HtmlRenderer } from './HtmlRenderer';
import { htmlElements } from './htmlElements';
import { openHtmlLink } from './openHtmlLink';
import type { HtmlNode } from './types';

export interface HtmlProps extends Omit<KitProps, 'children'> {
  body?: string | null;
  /** Draws an element in place of the usual way; nothing leaves it to the view. */
  renderElement?: (
    element: HtmlNode,
    style: Style,
    renderElement: (element: HtmlNode) => ReactNode,
  ) => ReactNode | undefined;
  /** The content record whose attachments the text names. */
  resource?: object;
  /** Links open outside of the app without it. */
  onLinkPress?: (event: GestureResponderEvent, href: string) => void;
}

const connection = { styleName: 'trellik.ui.Html' };
const openLink = (_event: GestureResponderEvent, href: string) => openHtmlLink(href);

/** The text of a content record, with the elements that extensions add to it. */
export function Html({
  body,
  renderElement,
  resource,
  onLinkPress = openLink,
  style,
  styleName,
  testID,
}: HtmlProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const tagStyles = useMemo(() => getTagStyles(resolved.style), [resolved.style]);
  const clean = useCallback(
    (element: HtmlNode) => cleanElement(element, Object.keys(htmlElements)),
    [],
  );
  return drawInside(
    resolved,
    <HtmlRenderer
      testID={testID}
      html={body}
      style={resolved.native}
      tagStyles={tagStyles}
      ownTags={Object.keys(htmlElements)}
      alterNode={clean}
      onLinkPress={onLinkPress}
      renderElement={(element, renderInner) => {
        const own = renderElement?.(element, resolved.style, renderInner);
        const Registered = Object.hasOwn(htmlElements, element.name) && htmlElements[element.name];
        if (own || !Registered) return own;
        const props = { element, style: resolved.style, renderElement: renderInner, resource };
        return <Registered {...props} />;
      }}
    />,
  );
}

/** Records of the entry are styles of tags; that of the links stands a level deeper. */
function getTagStyles({ 'se-attachment': _, ...style }: Style): Record<string, Style> {
  const records = Object.entries(style).filter(([, value]) => typeof value === 'object');
  return { ...Object.fromEntries(records), a: style.a?.text ?? style.a };
}
