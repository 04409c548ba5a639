/*
 * Turns a flat run of records into rows of finished elements for the grid. The place of a record
 * in its round of five decides both its view and whether it opens a row or joins the last one, and
 * the order of the records is kept.
 */
import type { ReactElement } from 'react';
import {
  FeaturedGridRowItemView,
  FullGridRowItemView,
  type GridItemProps,
  HalfGridRowItemView,
} from '../components/GridRowItemViews';
import type { ResolverProps } from '../components/ListLayout';
import { resolveProp } from './resolveProp';

export type GridRowItems = ReactElement<GridItemProps>[];

/** Five records fill one whole row and two of two halves; the first may stand out. */
export function mapDataFor122Layout(
  items: readonly { id: string }[] | null | undefined,
  onPress: GridItemProps['onPress'],
  hasFeaturedItem: boolean,
  { imageUrlResolver, subtitleResolver, titleResolver }: ResolverProps,
  renderActions?: GridItemProps['renderActions'],
): GridRowItems[] {
  const rows: GridRowItems[] = [];
  // Null or missing items give no rows.
  for (const [index, item] of (items ?? []).entries()) {
    const place = index % 5;
    const isWhole = place === 0;
    // Tests the index and not the place, so record 5 is whole again but not featured.
    const whole = hasFeaturedItem && index === 0 ? FeaturedGridRowItemView : FullGridRowItemView;
    const ItemView = isWhole ? whole : HalfGridRowItemView;
    const view = (
      <ItemView
        key={item.id ?? index}
        id={item.id}
        title={resolveProp(item, titleResolver)}
        subtitle={resolveProp(item, subtitleResolver)}
        imageUrl={resolveProp(item, imageUrlResolver)}
        onPress={onPress}
        renderActions={renderActions}
      />
    );
    // Places 0, 1 and 3 open a row; 2 and 4 join the one that the place before them opened, so a
    // last row exists by then. Four records give [0], [1, 2], [3], with the last half alone.
    if (isWhole || place % 2 === 1) rows.push([view as GridRowItems[number]]);
    else rows[rows.length - 1].push(view as GridRowItems[number]);
  }
  return rows;
}
