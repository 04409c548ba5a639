import {
  buildTREFromConfig,
  defaultHTMLElementModels,
  HTMLContentModel,
  HTMLElementModel,
  type TDocument,
  type TRenderEngine,
} from '@native-html/render';
import type { Style } from '../engine/kit';
import { fitInlineStyle } from './fitInlineStyle';
import type { HtmlNode } from './types';

export interface ParseOptions {
  /** Tags beyond those of HTML. */
  ownTags: string[];
  baseFontStyle?: Style;
  tagStyles: Record<string, Style>;
  /** Inline properties that have no effect, as in CSS: "font-family". */
  ignoredStyles: string[];
  /** The size of 1 em. */
  emSize: number;
  /** May give another node in place of the parsed one. */
  alterNode?: (node: HtmlNode) => HtmlNode | false | null | undefined | void;
}

const PAGE_TAGS = new Set(['html', 'head', 'body']);

// A themed app has a handful of these: one for each look that its texts have.
const engines = new Map<string, TRenderEngine>();

const withoutGaps = (style: Style = {}): Style =>
  Object.fromEntries(Object.entries(style).filter(([, value]) => value != null));

const toCamelCase = (property: string) =>
  property.replace(/-([a-z])/g, (_, letter) => letter.toUpperCase());

function getEngine({ alterNode: _, ...options }: ParseOptions): TRenderEngine {
  const key = JSON.stringify(options);
  let engine = engines.get(key);
  if (!engine) {
    engine = createEngine(options);
    engines.set(key, engine);
  }
  return engine;
}

function createEngine(options: Omit<ParseOptions, 'alterNode'>): TRenderEngine {
  const baseStyle = { fontSize: options.emSize, ...withoutGaps(options.baseFontStyle) } as Style;
  const tagsStyles = Object.fromEntries(
    Object.entries(options.tagStyles).map(([tag, style]) => [tag, withoutGaps(style)]),
  );
  const fonts = [baseStyle, ...Object.values(tagsStyles)].map(({ fontFamily }) => fontFamily);
  const unknownTags = options.ownTags.filter(
    (tag) => !Object.hasOwn(defaultHTMLElementModels, tag),
  );
  const models = unknownTags.map((tagName) => [
    tagName,
    HTMLElementModel.fromCustomModel({ tagName, contentModel: HTMLContentModel.block }),
  ]);
  return buildTREFromConfig({
    baseStyle,
    tagsStyles,
    systemFonts: fonts.filter(Boolean),
    ignoredStyles: options.ignoredStyles.map(toCamelCase) as never[],
    emSize: options.emSize,
    customHTMLElementModels: Object.fromEntries(models),
    enableCSSInlineProcessing: true,
    enableUserAgentStyles: true,
    htmlParserOptions: { recognizeSelfClosing: true },
    // The package shows nothing but the first page that it finds in a text.
    domVisitors: {
      onElement: (element) => {
        if (PAGE_TAGS.has(element.name)) element.name = 'div';
      },
    },
  });
}

/** The package looks up ids and classes in plain records, where names such as "__proto__" are taken. */
function withoutTakenNames({ id, class: classes, ...attribs }: HtmlNode['attribs']) {
  const isFree = (names?: string) => names?.split(/\s+/).every((name) => !(name in {}));
  return { ...attribs, ...(isFree(id) && { id }), ...(isFree(classes) && { class: classes }) };
}

/** Parses a text into elements with their native styles. Scripts are left out. */
export function parseHtml(html: string, options: ParseOptions): TDocument {
  const engine = getEngine(options);
  const document = engine.parseDocument(html);
  const visit = (node: HtmlNode) => {
    // Directives such as <!DOCTYPE html> have a name, too, but no attributes.
    if (node.name && node.attribs) {
      const altered = options.alterNode?.(node);
      if (altered) Object.assign(node, { name: altered.name, attribs: altered.attribs });
      if (altered && altered.children !== node.children) node.children = altered.children;
      // The package drops what it doesn't know, with all its text; browsers show the text.
      if (
        !(Object.hasOwn(defaultHTMLElementModels, node.name) || options.ownTags.includes(node.name))
      ) {
        node.name = 'span';
      }
      node.attribs = withoutTakenNames(node.attribs);
      if (node.attribs.style) node.attribs.style = fitInlineStyle(node.attribs.style);
    }
    node.children?.forEach(visit);
  };
  (document.children as unknown as HtmlNode[]).forEach(visit);
  return engine.buildTTreeFromDoc(document);
}
