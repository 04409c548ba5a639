import { Children } from 'react';
import { DEFAULT_SMALL_GUTTER, hasLargeText } from '../engine';
import { inRow } from '../engine/kit';
import { themedView, type ViewProps } from './themedView';
import { View } from './View';

export interface GridRowProps extends ViewProps {
  /** Cells across; a row with fewer children leaves the last places empty. */
  columns?: number;
}

const Row = themedView('GridRow', inRow);
const Cell = themedView('GridRow.Cell');

const stacked = { flexDirection: 'column', rowGap: DEFAULT_SMALL_GUTTER } as const;

/**
 * One row of a grid: every child takes the same share of the width. Half of a phone's width is too
 * little for large letters: two cells then stand one below the other.
 */
export function GridRow({ columns = 2, children, ...props }: GridRowProps) {
  const cells = Children.toArray(children);
  if (columns === 2 && hasLargeText()) {
    return (
      <Row {...props} style={[props.style, stacked]}>
        {cells.map((cell, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place.
          <View key={place}>{cell}</View>
        ))}
      </Row>
    );
  }
  const places = Array.from({ length: Math.max(columns, cells.length) }, (_, place) => place);
  return (
    <Row {...props}>
      {places.map((place) => (
        <Cell key={place}>{cells[place]}</Cell>
      ))}
    </Row>
  );
}
