/*
 * Parses HTML into a tree of styled nodes and draws that tree with native views. Parsing is
 * memoised and depends on the markup and on what shapes its tags and styles, while drawing happens
 * at each render and hands the remaining options to the nodes. The width limit for pictures
 * travels by context instead.
 */
import { useMemo } from 'react';
import { Dimensions, View } from 'react-native';
import { useStyle } from '../engine';
import type { KitProps, Style } from '../engine/kit';
import { MaxWidth } from './MaxWidth';
import { type ParseOptions, parseHtml } from './parseHtml';
import { renderNode } from './renderNode';
import type { HtmlOptions } from './types';

export interface HtmlRendererProps
  extends HtmlOptions,
    Partial<Pick<ParseOptions, 'alterNode' | 'ignoredStyles' | 'emSize' | 'ownTags'>>,
    Omit<KitProps, 'children'> {
  html?: string | null;
  baseFontStyle?: Style;
  /** The widest that pictures may be. */
  maxWidth?: number;
}

/**
 * Shared constants keep their identity between renders; a fresh array or object as a default would
 * make the memo below parse every time.
 */
const NONE: never[] = [];
const NO_STYLES = {};

/** Draws HTML with native elements; markup never reaches a page, and scripts are left out. */
export function HtmlRenderer({
  html,
  alterNode,
  ignoredStyles = NONE,
  emSize,
  baseFontStyle,
  maxWidth = Dimensions.get('window').width,
  ownTags = NONE,
  style,
  testID,
  ...options
}: HtmlRendererProps) {
  const { renderers = NO_STYLES, tagStyles = NO_STYLES } = options;
  // Joined into a string because the array is new at each render and would never compare equal.
  // Two empty lists give "", which splits into one empty name, hence the filter.
  const tags = [...ownTags, ...Object.keys(renderers)].join();
  const textStyle = useStyle('trellik.ui.Text');
  const fontSize = emSize ?? textStyle.fontSize;
  // Callers have to keep the styles and alterNode stable between renders, or each render parses
  // anew.
  const document = useMemo(
    () =>
      parseHtml(html ?? '', {
        ownTags: tags.split(',').filter(Boolean),
        baseFontStyle,
        tagStyles,
        ignoredStyles,
        emSize: fontSize,
        alterNode,
      }),
    [html, tags, baseFontStyle, tagStyles, ignoredStyles, fontSize, alterNode],
  );
  return (
    <MaxWidth value={maxWidth}>
      <View testID={testID} style={[document.getNativeStyles(), style as Style]}>
        {document.children.map((node) => renderNode(node, { ...options, tagStyles }))}
      </View>
    </MaxWidth>
  );
}
