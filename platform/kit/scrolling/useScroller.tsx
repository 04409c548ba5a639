import { cloneElement, type ReactElement, type ReactNode } from 'react';
import type { RefreshControlProps, StyleProp, ViewStyle } from 'react-native';
import { kitDefaults } from '../engine/kit';
import { FeedsDriver, useDriverFeed, useFeedsDriverInside } from './scrollDriver';
import type { Scroller, ScrollerProps } from './scrollerTypes';
import { ScrollListeners, useScrollListeners } from './scrollListeners';

export function useScroller({ refreshControl, ...props }: ScrollerProps): Scroller {
  const feedDriver = useDriverFeed(!props.horizontal);
  const feedsInside = useFeedsDriverInside(!props.horizontal);
  const listeners = useScrollListeners(!props.horizontal);
  return {
    props: {
      scrollIndicatorInsets: kitDefaults.scrollIndicatorInsets,
      ...props,
      scrollEventThrottle: props.scrollEventThrottle ?? 16,
      onScroll: (event) => {
        feedDriver(event.nativeEvent.contentOffset.y);
        for (const listener of listeners ?? []) listener();
        props.onScroll?.(event);
      },
      refreshControl: refreshControl && <RefreshHolder control={refreshControl} />,
    },
    frame: (scrollView) => (
      <ScrollListeners value={listeners}>
        <FeedsDriver value={feedsInside}>{scrollView}</FeedsDriver>
      </ScrollListeners>
    ),
  };
}

interface HolderProps {
  control: ReactElement<RefreshControlProps>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Android's scroll view lays itself into the control and replaces its style, colours included. */
function RefreshHolder({ control, style, children }: HolderProps) {
  return cloneElement(control, { style: [control.props.style, style] }, children);
}
