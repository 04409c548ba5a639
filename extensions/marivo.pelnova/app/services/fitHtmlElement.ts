import type { HtmlNode } from '~/platform/kit';

const toNumber = (length: unknown) =>
  /^\d+(\.\d+)?$/.test(String(length).trim()) ? Number(length) : undefined;

const isEmpty = (declaration: string) => !declaration.slice(declaration.indexOf(':') + 1).trim();

/**
 * Takes declarations without a value out of an element's inline style, and shrinks an element that
 * is wider than `maxWidth`. Nothing where the element can stay as it is.
 */
export function fitHtmlElement(element: HtmlNode, maxWidth: number): HtmlNode | undefined {
  const { style = '', width, height } = element.attribs;
  const declarations = style.split(/;(?![^(]*\))/).filter((part: string) => part.trim());
  const complete = declarations.filter(
    (declaration: string) => declaration.includes(':') && !isEmpty(declaration),
  );
  if (!width && complete.length === declarations.length) return undefined;

  const attribs: HtmlNode['attribs'] = { ...element.attribs, style: complete.join(';') };
  delete attribs.height;
  const oldWidth = toNumber(width);
  const oldHeight = toNumber(height);
  if (oldWidth) {
    const newWidth = Math.min(oldWidth, maxWidth);
    attribs.width = String(newWidth);
    if (oldHeight) attribs.height = String(Math.round((oldHeight * newWidth) / oldWidth));
  }
  return { ...element, attribs };
}
