import type { Style } from '../engine/kit';
import { parseHtml } from './parseHtml';
import type { PassProps } from './types';

const escapeValue = (text: string) => text.replace(/&/g, '&amp;').replace(/"/g, '&quot;');

/** The style that an element with these attributes has by itself, for renderers of other tags. */
export function getHtmlElementStyle(
  tag: string,
  attributes: Record<string, string | undefined>,
  { tagStyles }: PassProps,
): Style {
  const html = `<${tag} style="${escapeValue(attributes.style ?? '')}"></${tag}>`;
  const document = parseHtml(html, { ownTags: [tag], tagStyles, ignoredStyles: [], emSize: 14 });
  return (document.children[0]?.children[0]?.getNativeStyles() as Style) ?? {};
}
