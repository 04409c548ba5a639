/*
 * Turns a tree of parsed nodes into React Native elements. renderNode offers an element to the
 * caller's `renderElement` first; drawNode then looks for a renderer of the tag before it falls
 * back to a text or a block. Children come back to renderNode through renderChildren, and the
 * options travel down with them. A text that stands in no other text may be cut into parts, and
 * each part gets its own `leaves`, by which a break can tell whether it comes last.
 */
import type { TNode } from '@native-html/render';
import { Fragment, type ReactNode } from 'react';
import { type GestureResponderEvent, Pressable, View } from 'react-native';
import { calculateLineHeight } from '../engine';
import type { Style } from '../engine/kit';
import { SoftHyphens, Text } from '../texts';
import { bindSingleLetters } from '../texts/bindSingleLetters';
import { fitStyle } from './fitStyle';
import { HtmlImage } from './HtmlImage';
import { HtmlListItem } from './HtmlListItem';
import { getLeaves, splitText } from './splitText';
import type { HtmlNode, HtmlOptions, PassProps } from './types';

/**
 * 18 letters in a row, the same number that renderWords gives to SoftHyphens; change both
 * together.
 */
const LONG_WORD = /\p{L}{18}/u;

interface Options extends HtmlOptions {
  /**
   * Optional in HtmlOptions but required here, as getPassProps looks up tags in it without a
   * check.
   */
  tagStyles: Record<string, Style>;
  /** Of the text that is drawn. */
  leaves?: readonly TNode[];
}

/** Draws a node and everything in it; `insideText` where only texts can stand. */
export function renderNode(node: TNode, options: Options, insideText = false): ReactNode {
  // Bare text has no tag name, so `renderElement` isn't asked about it.
  const element = node.tagName ? (node.domNode as unknown as HtmlNode) : undefined;
  // For the element itself this goes straight to drawNode; renderNode would ask `renderElement`
  // about the same element again, without end. Other elements are looked up below this node, and
  // one that isn't there draws nothing.
  const renderInner = (inner: HtmlNode) =>
    inner === element
      ? drawNode(node, options, insideText)
      : findNodes(node, inner).map((found) => renderNode(found, options, isText(node)));
  const own = element && options.renderElement?.(element, renderInner);
  return own ? <Fragment key={getKey(node)}>{own}</Fragment> : drawNode(node, options, insideText);
}

/**
 * The index keeps siblings with the same tag apart.
 */
const getKey = ({ tagName, nodeIndex }: TNode) => `${tagName}${nodeIndex}`;

/**
 * Compares by identity, so it takes the very node objects that the tree was built from, not
 * copies. The search goes no deeper below a match.
 */
const findNodes = (node: TNode, element: HtmlNode): TNode[] =>
  node.children.flatMap((child) =>
    (child.domNode as unknown) === element ? [child] : findNodes(child, element),
  );

/**
 * The tag's renderer comes before the check for empty nodes, so a tag without content can still be
 * drawn by a renderer.
 */
function drawNode(node: TNode, options: Options, insideText: boolean): ReactNode {
  const key = getKey(node);
  const renderer = getRenderer(node, options);
  if (renderer) {
    const passProps = getPassProps(node, key, options, insideText);
    const drawn = renderer(
      node.attributes,
      renderChildren(node, options),
      styleOf(node),
      passProps,
    );
    // The fragment carries the key, so a renderer may ignore the one in its passProps.
    return <Fragment key={key}>{drawn}</Fragment>;
  }
  if (node.type === 'empty') return null;
  // Inside a text, a nested text is drawn whole and keeps the `leaves` of the outer one: a break
  // that ends a bold passage isn't the end of the line's text. Outside, each part is a text of its
  // own with its own leaves.
  if (!isText(node)) return renderBlock(node, key, options);
  return insideText
    ? renderText(node, key, options)
    : splitText(node).map((part, index) =>
        renderText(part, `${key}.${index}`, { ...options, leaves: getLeaves(part) }),
      );
}

/**
 * A phrasing node is a text with inline children, such as words around a link.
 */
const isText = ({ type }: TNode) => type === 'text' || type === 'phrasing';

function styleOf(node: TNode): Style {
  const own = node.getNativeStyles() as Style;
  // Pictures shrink with their proportions.
  const style = node.tagName === 'img' ? own : fitStyle(own);
  // The kit's texts bring the line height of their own size.
  return isText(node) && style.fontSize && !style.lineHeight
    ? { ...style, lineHeight: calculateLineHeight(style.fontSize) }
    : style;
}

/**
 * Words and breaks become plain strings within the surrounding text. A break with a renderer of
 * its own goes the way of other nodes instead.
 */
const renderChildren = (node: TNode, options: Options): ReactNode =>
  node.type === 'text'
    ? renderWords(node.data, options)
    : node.children.map((child) =>
        child.tagName === 'br' && !getRenderer(child, options)
          ? getBreak(child, options)
          : renderNode(child, options, isText(node)),
      );

/** What can be copied must not hold signs that aren't its own. */
function renderWords(words: string, { selectable }: Options): ReactNode {
  if (selectable) return words;
  const bound = bindSingleLetters(words);
  return LONG_WORD.test(words) ? <SoftHyphens letters={18}>{bound}</SoftHyphens> : bound;
}

/** Unlike in a page, a break at the end of a text would make another, empty line. */
function getBreak(node: TNode, { leaves = [] }: Options): string {
  // A text that is nothing but a break keeps a blank, so that it still has the height of one line.
  if (leaves.length === 1) return ' ';
  // With "a<br>b<br>" the first break gives a new line and the second, being the last leaf, gives
  // nothing. Where no leaves were handed down, each break gives a new line.
  return node === leaves.at(-1) ? '' : '\n';
}

/**
 * Only the record's own keys count; a tag named "constructor" would otherwise find the function
 * that plain objects inherit.
 */
const getRenderer = ({ tagName }: TNode, { renderers = {} }: Options) =>
  tagName && Object.hasOwn(renderers, tagName) ? renderers[tagName] : undefined;

const getPassProps = (
  node: TNode,
  key: string,
  { tagStyles, allowFontScaling, selectable }: Options,
  insideText: boolean,
): PassProps => ({
  parentWrapper: insideText ? 'Text' : 'View',
  parentTag: (node.domNode?.parent as unknown as HtmlNode | null)?.name ?? null,
  tagStyle: tagStyles[node.tagName ?? ''],
  tagStyles,
  allowFontScaling,
  selectable,
  key,
});

/**
 * Gives undefined unless the node is an "a" with an address and somebody listens. The callers
 * derive the link role from that, so a link without a handler is drawn as plain text or a plain
 * view.
 */
function getLinkPress({ tagName, attributes }: TNode, { onLinkPress }: Options) {
  const { href } = attributes;
  return tagName === 'a' && href && onLinkPress
    ? (event: GestureResponderEvent) => onLinkPress(event, href)
    : undefined;
}

function renderText(node: TNode, key: string, options: Options) {
  const onPress = getLinkPress(node, options);
  return (
    <Text
      key={key}
      role={onPress && 'link'}
      allowFontScaling={options.allowFontScaling}
      selectable={options.selectable}
      style={styleOf(node)}
      onPress={onPress}
    >
      {renderChildren(node, options)}
    </Text>
  );
}

function renderBlock(node: TNode, key: string, options: Options) {
  const style = styleOf(node);
  const { src, alt, width, height, colspan } = node.attributes;
  const onPress = getLinkPress(node, options);
  switch (node.tagName) {
    case 'img':
      return <HtmlImage key={key} source={{ uri: src }} {...{ alt, width, height, style }} />;
    case 'ul':
    case 'ol':
      return renderList(node, node.tagName, key, options);
    case 'tr':
      return (
        <View key={key} style={[{ flexDirection: 'row' }, style]}>
          {renderChildren(node, options)}
        </View>
      );
    case 'td':
    case 'th':
      // Cells share the row by their span: colspan "2" takes twice the width of a cell without
      // one, where Number(undefined) is NaN and falls back to 1. The flex stands last so that the
      // cell's style can't replace it.
      return (
        <View key={key} style={[style, { flex: Number(colspan) || 1 }]}>
          {renderChildren(node, options)}
        </View>
      );
    default:
      return onPress ? (
        <Pressable key={key} role="link" style={style} onPress={onPress}>
          {renderChildren(node, options)}
        </Pressable>
      ) : (
        <View key={key} style={style}>
          {renderChildren(node, options)}
        </View>
      );
  }
}

function renderList(list: TNode, tag: 'ul' | 'ol', key: string, options: Options) {
  // Other children, such as the blanks between items, would otherwise be counted and get a prefix.
  const items = list.children.filter(({ tagName }) => tagName === 'li');
  const rawItems = items.map(({ domNode }) => domNode as unknown as HtmlNode);
  // With start="5" the items read "5.", "6." and so on; without a usable number they begin at 1.
  const firstNumber = Number(list.attributes.start) || 1;
  const drawPrefix = options.listPrefixRenderers?.[tag];
  const getPrefix = (index: number) =>
    drawPrefix?.(index, rawItems) ?? (tag === 'ol' ? `${firstNumber + index}.` : '•');
  // The prefixes take the place of the indentation, and an inner list needs no space around it.
  const isInner = (list.domNode?.parent as unknown as HtmlNode | null)?.name === 'li';
  return (
    <View
      key={key}
      style={[styleOf(list), { paddingLeft: 0 }, isInner && { marginTop: 0, marginBottom: 0 }]}
    >
      {items.map((item, index) => (
        <HtmlListItem
          key={item.nodeIndex}
          prefix={getPrefix(index)}
          fontStyle={list.styles.nativeTextFlow}
          style={styleOf(item)}
        >
          {renderChildren(item, options)}
        </HtmlListItem>
      ))}
    </View>
  );
}
