import { StyleSheet } from 'react-native';
import { isLight } from '../engine/colours';
import type { Style } from '../engine/kit';
import type { HtmlNode } from './types';

const RULE = '#343434';

/** Themes fix the head's background but not its text: on a dark theme both would be light. */
const getHeadColour = ({ thOddBackground: background, thOddColor: color }: Style) =>
  isLight(background) && isLight(color) ? RULE : color;

/** The table tags' part of a text's styles, from the theme's settings for tables. */
export const createTableStyles = (
  table: Style = {},
  tags: Record<string, Style> = {},
): Record<string, Style> => {
  const cell = {
    borderWidth: Math.max(table.borderWidthPx ?? 0, StyleSheet.hairlineWidth),
    padding: `${table.cellPaddingEm ?? 0.25}em`,
    textAlign: 'left',
  };
  return {
    ...tags,
    td: { ...cell, borderColor: table.tdBorderColor, ...tags.td },
    th: {
      ...cell,
      borderColor: table.thBorderColor,
      borderBottomWidth: 2,
      borderBottomColor: RULE,
      backgroundColor: table.thOddBackground,
      color: getHeadColour(table),
      fontWeight: 'bold',
      ...tags.th,
    },
  };
};

/** Odd and even rows differ, which no style of a tag can say: each row gets its own. */
export function colourRow(element: HtmlNode, table: Style = {}): HtmlNode {
  if (element.name !== 'tr') return element;
  const rows = element.parent?.children.filter(({ name }) => name === 'tr') ?? [];
  const parity = rows.indexOf(element) % 2 === 0 ? 'Odd' : 'Even';
  const colours = {
    'background-color': table[`tr${parity}Background`],
    color: table[`tr${parity}Color`],
  };
  const style = Object.entries(colours).flatMap(([key, value]) =>
    value ? `${key}:${value};` : [],
  );
  return { ...element, attribs: { style: style.join('') + (element.attribs.style ?? '') } };
}
