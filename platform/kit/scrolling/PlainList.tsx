/*
 * Gives BaseList the kit's style, paging and failure messages while passing its other props
 * through. The row count and load state go through useMoreRows, whose notice and ending come back
 * as props for BaseList.
 */
import { drawInside, type StyleInput, useResolvedStyle } from '../engine/kit';
import { BaseList, type BaseListProps } from './BaseList';
import { type MoreRowsProps, useMoreRows } from './useMoreRows';

export type PlainListProps<Item> = Omit<BaseListProps<Item>, 'refreshControlStyle'> &
  MoreRowsProps & {
    style?: StyleInput;
    styleName?: string;
  };

const connection = { styleName: 'trellik.ui.PlainList', startsAfresh: true };
/** What stands there instead of rows can use the whole height. */
const WHOLE_HEIGHT = { flexGrow: 1 };

/** React Native's list, for whoever needs its whole interface; see `ListView` for the usual one. */
export function PlainList<Item>({
  style,
  styleName,
  contentContainerStyle,
  onLoadMore,
  loading,
  hasFailed,
  loadedCount,
  question,
  ...props
}: PlainListProps<Item>) {
  const resolved = useResolvedStyle(connection, styleName, style);
  // Missing, null and empty data all count as empty.
  const isEmpty = !props.data?.length;
  // The retry in the notice uses the caller's onRefresh, or else the one on a refresh control
  // handed in.
  const more = useMoreRows({
    count: loadedCount ?? props.data?.length ?? 0,
    loading,
    hasFailed,
    question,
    onLoadMore,
    onRefresh: props.onRefresh ?? props.refreshControl?.props.onRefresh,
  });
  // The spread props may replace the handlers and notices before them, but not the two styles
  // after them.
  return drawInside(
    resolved,
    <BaseList
      onEndReached={onLoadMore && more.onEndReached}
      loadedCount={loadedCount}
      question={question}
      notice={more.notice}
      ending={more.ending}
      {...props}
      style={resolved.native}
      contentContainerStyle={[isEmpty && WHOLE_HEIGHT, contentContainerStyle]}
    />,
    true,
  );
}
