import {
  cloneElement,
  type ReactElement,
  type ReactNode,
  useCallback,
  useMemo,
  useRef,
} from 'react';
import type { RefreshControlProps, StyleProp, ViewStyle } from 'react-native';
import { os } from '~/platform/device/system';
import { kitDefaults } from '../engine/kit';
import { FeedsDriver, useDriverFeed, useFeedsDriverInside } from './scrollDriver';
import type { Scroller, ScrollerProps } from './scrollerTypes';
import { ScrollListeners, useScrollListeners } from './scrollListeners';

export function useScroller({ refreshControl, ...props }: ScrollerProps): Scroller {
  const feedDriver = useDriverFeed(!props.horizontal);
  const feedsInside = useFeedsDriverInside(!props.horizontal);
  const listeners = useScrollListeners(!props.horizontal);
  const offset = useRef(0);
  const isScrolled = useCallback(() => offset.current > 0, []);
  return {
    props: {
      scrollIndicatorInsets: kitDefaults.scrollIndicatorInsets,
      // Else the first press on what a search has found would only close the keyboard.
      keyboardShouldPersistTaps: 'handled',
      ...props,
      scrollEventThrottle: props.scrollEventThrottle ?? 16,
      onScroll: (event) => {
        offset.current = event.nativeEvent.contentOffset.y;
        feedDriver(offset.current);
        for (const listener of listeners ?? []) listener();
        props.onScroll?.(event);
      },
      refreshControl: refreshControl && (
        <RefreshHolder control={refreshControl} isScrolled={isScrolled} />
      ),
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
  isScrolled: () => boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Android's scroll view lays itself into the control and replaces its style, colours included.
 * iPhones move the content to show the wheel, wherever it stands: who reads further down would lose
 * the line when a list reloads by itself.
 */
function RefreshHolder({ control, isScrolled, style, children }: HolderProps) {
  const isAsked = control.props.refreshing;
  const refreshing = useMemo(
    () => isAsked && !(os() === 'ios' && isScrolled()),
    [isAsked, isScrolled],
  );
  return cloneElement(control, { refreshing, style: [control.props.style, style] }, children);
}
