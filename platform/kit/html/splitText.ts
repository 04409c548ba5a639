import type { TNode } from '@native-html/render';

const MOST_BREAKS = 20;

const isBreak = ({ tagName }: TNode) => tagName === 'br';

/** The words and breaks of a text, out of all that stands around them. */
export const getLeaves = (node: TNode): readonly TNode[] =>
  node.children.length > 0 ? node.children.flatMap(getLeaves) : [node];

/** The node with some of its leaves alone. */
function pick(node: TNode, leaves: ReadonlySet<TNode>): TNode {
  const children = node.children
    .filter((child) => getLeaves(child).some((leaf) => leaves.has(leaf)))
    .map((child) => (child.children.length > 0 ? pick(child, leaves) : child));
  return Object.create(node, { children: { value: children } });
}

/**
 * Cuts a text with many line breaks into several: iPhones draw each as one picture, and nothing at all
 * where it gets too high. The break at a cut is left out, as the next text begins a line anyway.
 */
export function splitText(text: TNode): TNode[] {
  const parts = [new Set<TNode>()];
  let breaks = 0;
  let last: TNode | undefined;
  for (const leaf of getLeaves(text)) {
    // Further breaks in a row are empty lines of the next text.
    if (isBreak(leaf) && breaks >= MOST_BREAKS && last && !isBreak(last)) {
      parts.push(new Set());
      breaks = 0;
    } else {
      if (isBreak(leaf)) breaks += 1;
      parts.at(-1)?.add(leaf);
    }
    last = leaf;
  }
  return parts.length === 1
    ? [text]
    : parts.filter(({ size }) => size > 0).map((leaves) => pick(text, leaves));
}
