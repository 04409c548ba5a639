import type { ReactNode } from 'react';
import {
  EmptyStateView,
  type KitProps,
  ListView,
  type ListViewProps,
  type Style,
} from '~/platform/kit';
import { getImageSource } from '../services/getImageSource';
import { type Resolver, resolveProp } from '../services/resolveProp';
import type { CompactListItem } from './CompactListItem';

export interface EmptyStateProps {
  /** Shown in place of a list without rows; without a message the list stays, empty. */
  emptyStateMessage?: string;
  emptyStateIconName?: string;
  emptyStateAction?: () => void;
}

export interface ResolverProps<Item = unknown> {
  titleResolver?: Resolver<Item>;
  imageUrlResolver?: Resolver<Item>;
  subtitleResolver?: Resolver<Item>;
}

export interface ListLayoutProps<Item = unknown>
  extends Omit<ListViewProps<Item>, 'renderRow' | 'style'>,
    ResolverProps<Item>,
    EmptyStateProps {
  subtitleLeftResolver?: Resolver<Item>;
  subtitleRightResolver?: Resolver<Item>;
  onPress?(item: Item): void;
  renderActions?(item: Item): ReactNode;
  /** Draws the rows in place of the layout's own. */
  renderRow?(item: Item): ReactNode;
  style: Style;
}

/** What a layout is once it is connected: `connectStyle` forgets that it takes records of any kind. */
export type Layout<Own = object> = <Item>(
  props: Omit<ListLayoutProps<Item>, 'style'> & KitProps & Own,
) => ReactNode;

interface Props extends ListLayoutProps {
  Item: typeof CompactListItem;
  /** Further props of each row. */
  itemProps?: object;
}

/** What the list shows in place of no rows; nothing when it has some. */
export function renderEmptyState(
  data: readonly unknown[] | null | undefined,
  props: EmptyStateProps,
) {
  if (data?.length || !props.emptyStateMessage) return null;
  return (
    <EmptyStateView
      icon={props.emptyStateIconName}
      message={props.emptyStateMessage}
      onRetry={props.emptyStateAction}
    />
  );
}

/** A list that knows its records by resolvers only. */
export function ListLayout({
  Item,
  itemProps,
  titleResolver,
  imageUrlResolver,
  subtitleResolver,
  subtitleLeftResolver,
  subtitleRightResolver,
  onPress,
  renderActions,
  renderRow,
  emptyStateMessage,
  emptyStateIconName,
  emptyStateAction,
  ...list
}: Props) {
  const emptyState = renderEmptyState(list.data, {
    emptyStateMessage,
    emptyStateIconName,
    emptyStateAction,
  });
  if (emptyState) return emptyState;

  const renderItem = (item: unknown) => (
    <Item
      item={item}
      title={resolveProp(item, titleResolver)}
      imageSource={getImageSource(resolveProp(item, imageUrlResolver))}
      subtitle={resolveProp(item, subtitleResolver)}
      subtitleLeft={resolveProp(item, subtitleLeftResolver)}
      subtitleRight={resolveProp(item, subtitleRightResolver)}
      onPress={onPress}
      renderActions={renderActions}
      {...itemProps}
    />
  );
  return <ListView {...list} renderRow={renderRow ?? renderItem} />;
}
