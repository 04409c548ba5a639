import { useCallback, useEffect, useMemo, useRef } from 'react';
import type { FlatListProps } from 'react-native';

type Props<Item> = Pick<
  FlatListProps<Item>,
  'data' | 'onContentSizeChange' | 'onEndReached' | 'onLayout'
> & { loadedCount?: number };

/** Milliseconds without a change after which all rows are drawn and measured. */
const QUIET_TIME = 150;

/**
 * React Native looks for the end of a list before it knows that all rows are drawn, and then only
 * when somebody scrolls. Rows that fit the screen give nothing to scroll, so their end is told here.
 * A list that is still empty has none.
 */
export function useEndInView<Item>(props: Props<Item>) {
  const latest = useRef(props);
  latest.current = props;
  const seen = useRef({ height: 0, contentHeight: Infinity, drawnRows: 0, isTold: false }).current;
  const count = props.loadedCount ?? props.data?.length ?? 0;

  const check = useCallback(() => {
    const { data, onEndReached } = latest.current;
    const rows = data?.length ?? 0;
    const isInView = seen.height > 0 && seen.contentHeight <= seen.height && seen.drawnRows >= rows;
    if (rows === 0 || !isInView || seen.isTold) return;
    seen.isTold = true;
    onEndReached?.({ distanceFromEnd: 0 });
  }, [seen]);
  const stopWaiting = useRef(() => {});
  const checkWhenQuiet = useCallback(() => {
    stopWaiting.current();
    let timer: ReturnType<typeof setTimeout>;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(check, QUIET_TIME);
    });
    stopWaiting.current = () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [check]);
  useEffect(() => () => stopWaiting.current(), []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other rows may be as high as the old ones
  useEffect(() => {
    seen.isTold = false;
    checkWhenQuiet();
  }, [count]);

  const rowDrawn = useCallback(
    (index: number) => {
      seen.drawnRows = Math.max(seen.drawnRows, index + 1);
    },
    [seen],
  );
  const handlers = useMemo<
    Pick<FlatListProps<Item>, 'onContentSizeChange' | 'onEndReached' | 'onLayout'>
  >(
    () => ({
      onEndReached(info) {
        const { data, onEndReached } = latest.current;
        if (data?.length) onEndReached?.(info);
      },
      onLayout(event) {
        seen.height = event.nativeEvent.layout.height;
        latest.current.onLayout?.(event);
        checkWhenQuiet();
      },
      onContentSizeChange(width, height) {
        seen.contentHeight = height;
        latest.current.onContentSizeChange?.(width, height);
        checkWhenQuiet();
      },
    }),
    [seen, checkWhenQuiet],
  );
  return { rowDrawn, handlers };
}
