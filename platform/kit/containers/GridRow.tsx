import { Children } from 'react';
import { inRow } from '../engine/kit';
import { themedView, type ViewProps } from './themedView';

export interface GridRowProps extends ViewProps {
  /** Cells across; a row with fewer children leaves the last places empty. */
  columns?: number;
}

const Row = themedView('GridRow', inRow);
const Cell = themedView('GridRow.Cell');

/** One row of a grid: every child takes the same share of the width. */
export function GridRow({ columns = 2, children, ...props }: GridRowProps) {
  const cells = Children.toArray(children);
  const places = Array.from({ length: Math.max(columns, cells.length) }, (_, place) => place);
  return (
    <Row {...props}>
      {places.map((place) => (
        <Cell key={place}>{cells[place]}</Cell>
      ))}
    </Row>
  );
}
