/*
 * Turns the theme's entry into what HtmlRenderer needs: one font merged from two settings, tag
 * styles with those for tables added, and a function that colours rows and strips elements down to
 * the allowed markup. The values that take part in parsing are memoised, because HtmlRenderer
 * parses again when one of them changes identity.
 */
import { useMemo } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { drawInside, type KitProps, useResolvedStyle } from '../engine/kit';
import { Text } from '../texts';
import { cleanElement } from './cleanElement';
import { colourRow, createTableStyles } from './createTableStyles';
import { HtmlRenderer } from './HtmlRenderer';
import { openHtmlLink } from './openHtmlLink';
import type { HtmlNode } from './types';

export interface SimpleHtmlProps extends Omit<KitProps, 'children'> {
  body?: string | null;
  /** Links open outside of the app without it. */
  onLinkPress?: (event: GestureResponderEvent, href: string) => void;
}

const connection = { styleName: 'trellik.ui.SimpleHtml' };
const openLink = (_event: GestureResponderEvent, href: string) => openHtmlLink(href);

/** Text with simple markup, in the theme's fonts: lists, tables, pictures and links. */
export function SimpleHtml({
  body,
  onLinkPress = openLink,
  style,
  styleName,
  testID,
}: SimpleHtmlProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const { container, baseFont, baseFontStyle, prefix, tags, table } = resolved.style;
  // Where both set the same property, baseFontStyle wins.
  const font = useMemo(() => ({ ...baseFont, ...baseFontStyle }), [baseFont, baseFontStyle]);
  const tagStyles = useMemo(() => createTableStyles(table, tags), [table, tags]);
  // colourRow has to come first: it finds the row by identity among its parent's children, and a
  // copy made by cleanElement would give the index -1, which counts as even. The style attribute
  // that it writes is one that cleanElement keeps.
  const alterNode = useMemo(
    () => (element: HtmlNode) => cleanElement(colourRow(element, table)),
    [table],
  );
  const drawPrefix = (text: string) => (
    <Text style={[font, prefix, { marginRight: 8 }]}>{text}</Text>
  );
  return drawInside(
    resolved,
    <HtmlRenderer
      testID={testID}
      html={body}
      style={[resolved.native, container]}
      baseFontStyle={font}
      emSize={font.fontSize}
      tagStyles={tagStyles}
      alterNode={alterNode}
      onLinkPress={onLinkPress}
      listPrefixRenderers={{
        ul: () => drawPrefix('•'),
        // The index counts from 0, so 0 gives "1.".
        ol: (index) => drawPrefix(`${index + 1}.`),
      }}
    />,
  );
}
