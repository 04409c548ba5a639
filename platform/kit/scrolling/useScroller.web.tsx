/*
 * Turns the props of a scroll view into ones for browsers, and gives a frame to draw around it.
 * Wheel and scroll events share one clock, which tells a new drag from one that goes on. Each
 * scroll then passes its offset to the driver, calls the listeners and ends with the caller's own
 * handler. With a refresh control, the frame puts the scroll view inside it, and the style is
 * divided between the two.
 */
import { cloneElement, useRef } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { FeedsDriver, useDriverFeed, useFeedsDriverInside } from './scrollDriver';
import type { Scroller, ScrollerProps } from './scrollerTypes';
import { ScrollListeners, useScrollListeners } from './scrollListeners';

/** As scroll views do by themselves. */
const GROWS = { flexGrow: 1, flexShrink: 1 };

/** So long without movement, and the next one counts as a new drag. */
const REST_MS = 200;

export function useScroller({ refreshControl, style, ...props }: ScrollerProps): Scroller {
  const feedDriver = useDriverFeed(!props.horizontal);
  const feedsInside = useFeedsDriverInside(!props.horizontal);
  const listeners = useScrollListeners(!props.horizontal);
  const movedAt = useRef(0);
  const { onScrollBeginDrag, onScroll } = props;

  // Browsers report no drag, and lists load further pages only after one.
  const move = (event: unknown) => {
    const now = Date.now();
    // The clock starts at 0, so the first movement is a drag. With movements at 1000, 1150 and
    // 1400 ms, the second goes on with the first, and the third, 250 ms later, begins another.
    if (now - movedAt.current > REST_MS) onScrollBeginDrag?.(event as never);
    movedAt.current = now;
  };
  const { outer, inner } = splitStyle(StyleSheet.flatten(style) ?? {}, refreshControl != null);
  const scrollViewProps: Scroller['props'] & { onWheel: typeof move } = {
    ...props,
    style: inner,
    scrollEventThrottle: props.scrollEventThrottle ?? 16,
    onWheel: move,
    onScroll: (event) => {
      // Before the caller's handler, so that a list knows of the drag when it hears of the new
      // offset.
      move(event);
      feedDriver(event.nativeEvent.contentOffset.y);
      for (const listener of listeners ?? []) listener();
      onScroll?.(event);
    },
  };
  return {
    props: scrollViewProps,
    frame: (scrollView) => (
      <ScrollListeners value={listeners}>
        <FeedsDriver value={feedsInside}>
          {refreshControl
            ? cloneElement(
                refreshControl,
                { style: [refreshControl.props.style, GROWS, outer] },
                scrollView,
              )
            : scrollView}
        </FeedsDriver>
      </ScrollListeners>
    ),
  };
}

/**
 * Most names count as beginnings, so marginTop and flexGrow go outside. Widths and heights must be
 * the whole key: maxWidth goes outside, borderWidth stays with the scroll view.
 */
const PLACE =
  /^(margin|flex|alignSelf|position|top|left|right|bottom|start|end|zIndex|transform|(min|max)?(Width|Height|width|height)$)/;

/** The refresh control lies around the scroll view and takes its place in the layout. */
function splitStyle(style: ViewStyle, isFramed: boolean) {
  if (!isFramed) return { inner: style };
  const entries = Object.entries(style);
  return {
    outer: Object.fromEntries(entries.filter(([key]) => PLACE.test(key))),
    inner: Object.fromEntries(entries.filter(([key]) => !PLACE.test(key))),
  };
}
