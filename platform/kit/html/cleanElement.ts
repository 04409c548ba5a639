/*
 * Cuts a parsed element down to a fixed set of tags and attributes, returning a copy and leaving
 * the original as it was. It treats one element and not its children, so whoever walks the tree
 * has to call it for each. An unlisted tag becomes a span that keeps its children, unless its
 * content isn't text to be read.
 */
import type { HtmlNode } from './types';

const words = (text: string) => new Set(text.split(/\s+/));

const TAGS = words(
  `a abbr address article aside b big blockquote body br caption center cite code dd del dfn div dl
  dt em figcaption figure footer h1 h2 h3 h4 h5 h6 header hr html i img ins kbd li main mark nav ol p
  pre q s samp section small span strike strong sub sup table tbody td tfoot th thead time tr tt u ul
  var`,
);
/**
 * These lose their children even when ownTags names them.
 */
const WITHOUT_TEXT = words(
  `audio canvas embed head iframe math noscript object script select style svg template textarea
  title video`,
);
/**
 * The id has to stay, since attachments are looked up by it.
 */
const ATTRIBUTES = words('alt colspan height href id src start style type width');

/** What a content text may hold: of other tags only the text stays, of other attributes nothing. */
export function cleanElement(element: HtmlNode, ownTags: readonly string[] = []): HtmlNode {
  const { name, attribs, children } = element;
  return {
    ...element,
    name: TAGS.has(name) || ownTags.includes(name) ? name : 'span',
    attribs: Object.fromEntries(Object.entries(attribs).filter(([key]) => ATTRIBUTES.has(key))),
    children: WITHOUT_TEXT.has(name) ? [] : children,
  };
}
