// What texts say, and how large they are, roughly: about half their size per letter.
import type { View } from './tree';

/** Pixels of a point. */
export const SCALE = 3;
const { ceil, max, min } = Math;

/** With the places where a word may break. */
export const readRaw = (node: View): string =>
  node.viewName === 'RCTRawText' ? (node.props.text ?? '') : node.children.map(readRaw).join('');
/** As people read it: the places where a word may break are no signs, icons of a font no letters. */
export const readText = (node: View) => readRaw(node).replaceAll(/[\u00ad\u2060\p{Co}]/gu, '');
const findFont = (node: View): number | undefined =>
  node.props.fontSize ?? node.children.map(findFont).find(Boolean);

export const isText = ({ viewName }: View) => /^RCT(Selectable)?Text$/.test(viewName);

export function measureText(node: View, width: number) {
  const size = findFont(node) ?? 14;
  const lineHeight = node.props.lineHeight ?? size * 1.3;
  const lines = readRaw(node)
    .split('\n')
    .map((line) => line.length * size * 0.5);
  const count = lines.reduce((sum, length) => sum + max(1, ceil(length / max(width, size))), 0);
  const needed = min(count, node.props.numberOfLines || count) * lineHeight;
  return {
    width: min(width, max(...lines)),
    /** In whole pixels. */
    height: ceil(needed * SCALE - 1e-6) / SCALE,
    needed,
  };
}
