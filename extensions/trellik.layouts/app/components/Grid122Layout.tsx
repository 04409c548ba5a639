/*
 * Shows records as a list whose rows hold one or two item views. `mapDataFor122Layout` first turns
 * the records into arrays of finished elements, so `ListView` gets rows and not records as its
 * data, and `renderRow` only has to lay out the elements of one row.
 */
import type { ReactNode } from 'react';
import { connectStyle, ListView, type ListViewProps, type Style, View } from '~/platform/kit';
import { ext } from '../const';
import { type GridRowItems, mapDataFor122Layout } from '../services/mapDataFor122Layout';
import type { GridItemProps } from './GridRowItemViews';
import { type EmptyStateProps, type ResolverProps, renderEmptyState } from './ListLayout';

interface Props
  extends Omit<ListViewProps<GridRowItems>, 'data' | 'renderRow' | 'style'>,
    ResolverProps,
    EmptyStateProps,
    Pick<GridItemProps, 'onPress' | 'renderActions'> {
  data?: readonly { id: string }[] | null;
  /**
   * Gets elements that already carry their title, picture and handlers, not the records behind
   * them.
   */
  renderRow?: (row: GridRowItems) => ReactNode;
  style: Style;
}

const renderGridRow = (row: GridRowItems) => (
  <View styleName="flexible horizontal space-between">{row}</View>
);

/** Rows of one and of two records in turn. */
export const Grid122Layout = connectStyle(ext('Grid122Layout'))(
  ({
    data,
    titleResolver,
    imageUrlResolver,
    subtitleResolver,
    hasFeaturedItem = false,
    onPress,
    renderActions,
    renderRow = renderGridRow,
    emptyStateMessage,
    emptyStateIconName,
    emptyStateAction,
    style,
    ...list
  }: Props) => {
    // Looks at the records before they are grouped. Null, missing and empty data count alike, but
    // without a message the list is still drawn, with no rows.
    const emptyState = renderEmptyState(data, {
      emptyStateMessage,
      emptyStateIconName,
      emptyStateAction,
    });
    if (emptyState) return emptyState;
    const resolvers = { titleResolver, imageUrlResolver, subtitleResolver };
    return (
      <ListView
        data={mapDataFor122Layout(data, onPress, hasFeaturedItem, resolvers, renderActions)}
        contentContainerStyle={style.list}
        renderRow={renderRow}
        {...list}
      />
    );
  },
);
