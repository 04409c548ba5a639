/*
 * Draws records as a list with section headers, a featured first row, reloading and further pages.
 * The style is resolved first; then useMoreRows turns the row count, loading and hasFailed into a
 * notice above the rows and an ending below them, and BaseList draws it all. A reload, whether
 * pulled or retried from the notice, goes through refresh, so that paging starts over with it.
 */
import type { ReactNode } from 'react';
import { Spinner, View } from '../containers';
import { flattenStyle } from '../engine/flattenStyle';
import { drawInside, type Style, type StyleInput, useResolvedStyle } from '../engine/kit';
import { BaseList, type BaseListProps } from './BaseList';
import { type MoreRowsProps, useMoreRows } from './useMoreRows';

export interface ListViewProps<Item>
  extends Omit<BaseListProps<Item>, 'data' | 'renderItem' | 'refreshing' | 'refreshControlStyle'>,
    MoreRowsProps {
  data?: readonly Item[] | null;
  renderRow: (item: Item, index: number) => ReactNode;
  onRefresh?: () => void;
  /** Neighbouring rows with the same id stand under one header. */
  getSectionId?: (item: Item) => unknown;
  renderSectionHeader?(id: unknown): ReactNode;
  /** Draws the first record with `renderFeaturedItem`. */
  hasFeaturedItem?: boolean;
  renderFeaturedItem?: (item: Item) => ReactNode;
  /** The list's own record, or a screen's whole one with a part `list`. */
  style?: StyleInput;
  styleName?: string;
}

const connection = { styleName: 'trellik.ui.ListView', startsAfresh: true };

/**
 * The id comes from the record, or from the first record where a row is an array: [{ id: 7 }, {
 * id: 8 }] gives "7". An id of 0 counts; without an id the index stands in, and such a key changes
 * meaning when rows move.
 */
function keyOf(item: unknown, index: number): string {
  const record = (Array.isArray(item) ? item[0] : item) as { id?: string | number } | undefined;
  return String(record?.id ?? index);
}

export function ListView<Item>({
  data,
  renderRow,
  loading = false,
  hasFailed,
  loadedCount,
  question,
  onRefresh,
  onLoadMore,
  getSectionId,
  renderSectionHeader,
  hasFeaturedItem,
  renderFeaturedItem,
  contentContainerStyle,
  style,
  styleName,
  ...props
}: ListViewProps<Item>) {
  const given = flattenStyle(style);
  // With a part `list` only that part styles the list itself; its neighbours are still reachable
  // through `parts`, where resolved values win.
  const resolved = useResolvedStyle(connection, styleName, given?.list ?? given);
  const parts: Style = { ...given, ...resolved.style };
  const rows = data ?? [];
  const isEmpty = rows.length === 0;

  const isFeatured = (index: number) => index === 0 && hasFeaturedItem && renderFeaturedItem;
  const renderItem = ({ item, index }: { item: Item; index: number }) => {
    if (isFeatured(index)) return <>{renderFeaturedItem?.(item)}</>;
    const section = getSectionId?.(item);
    // The test for index 0 comes first, as there is no row before it to ask. With sections A, A, B
    // and a featured first row, row 1 still gets header A, and row 2 gets B. Ids are compared with
    // !==, so they must be primitives or stable references.
    const startsSection =
      index === 0 || isFeatured(index - 1) || getSectionId?.(rows[index - 1]) !== section;
    return (
      <>
        {getSectionId && startsSection ? renderSectionHeader?.(section) : null}
        {renderRow(item, index)}
      </>
    );
  };

  // Paging is reset before the reload: after a request at 20 rows, reaching the end at 20 again
  // would otherwise ask for nothing. `more` is declared below, but read only when this is called.
  const refresh = () => {
    more.startOver();
    onRefresh?.();
  };
  const more = useMoreRows({
    count: loadedCount ?? rows.length,
    loading,
    hasFailed,
    question,
    onLoadMore,
    onRefresh: onRefresh && refresh,
  });

  // What stands before the spread props can be replaced by the caller, what follows can't. The
  // pull indicator stays off for a first load and for a further page, which show their own
  // spinners.
  return drawInside(
    resolved,
    <BaseList
      keyExtractor={keyOf}
      onEndReached={more.onEndReached}
      loadedCount={loadedCount}
      question={question}
      notice={more.notice}
      ending={isEmpty ? undefined : more.ending}
      {...props}
      data={rows}
      renderItem={renderItem}
      style={resolved.native}
      contentContainerStyle={[parts.listContent, contentContainerStyle, isEmpty && { flexGrow: 1 }]}
      refreshing={loading && !isEmpty && !more.isLoadingMore}
      // The first rows are on their way already.
      onRefresh={onRefresh && !(loading && isEmpty) ? refresh : undefined}
      refreshControlStyle={parts.refreshControl}
      ListEmptyComponent={
        loading ? (
          <View styleName="flexible center">
            <Spinner />
          </View>
        ) : (
          props.ListEmptyComponent
        )
      }
    />,
    true,
  );
}
