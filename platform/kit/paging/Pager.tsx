import { NavigationContext } from '@react-navigation/native';
import {
  type ReactNode,
  type Ref,
  startTransition,
  useCallback,
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { type SharedValue, useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { Carousel, type CarouselRef } from 'react-native-reanimated-carousel';
import { scheduleOnRN } from 'react-native-worklets';
import { watchCalm } from '~/platform/device/calm';
import { useDragGuard } from './useDragGuard';
import { usePageDrag } from './usePageDrag';

export interface PagerRef {
  turnTo(index: number): void;
}

export interface PagerProps<Item> {
  ref?: Ref<PagerRef>;
  data: readonly Item[];
  renderPage: (item: Item, index: number) => ReactNode;
  keyExtractor?: (item: Item, index: number) => string;
  width: number;
  height: number;
  /** The page it starts with; afterwards the one that `onIndexChange` reported last. */
  index: number;
  /** Called as soon as most of another page shows. */
  onIndexChange: (index: number) => void;
  /** Called when a page has come to rest. */
  onSettle?: (index: number) => void;
  /** The first page follows the last. */
  endless?: boolean;
  /** Milliseconds between two turns; without it the pages turn only by hand. */
  turnsEvery?: number;
  bounces?: boolean;
  scrollEnabled?: boolean;
  /** How many pages are kept on each side of the one shown; all by default. */
  keeps?: number;
  /** Stands in place of a page that isn't kept. */
  placeholder?: ReactNode;
}

/**
 * Browsers would step into the pages beside the one shown with the tab key. The index doesn't tell
 * them apart: two pages that follow each other without end are drawn twice.
 */
function Page({ distance, children }: { distance: SharedValue<number>; children: ReactNode }) {
  const [isBeside, setIsBeside] = useState(false);
  useAnimatedReaction(
    () => Math.abs(distance.value) > 0.5,
    (next, last) => {
      if (next !== last) scheduleOnRN(setIsBeside, next);
    },
  );
  return (
    <View {...({ inert: isBeside } as ViewProps)} style={styles.page}>
      {children}
    </View>
  );
}

/** Whether the pages may turn by themselves: somebody sees them, and minds no motion. */
function useTurning(isWanted: boolean) {
  const navigation = useContext(NavigationContext);
  const [isCalm, setIsCalm] = useState(false);
  useEffect(() => watchCalm(setIsCalm), []);

  const [isBehind, setIsBehind] = useState(false);
  useEffect(() => {
    if (!isWanted || !navigation) return;
    setIsBehind(!navigation.isFocused());
    // The change of screens itself comes first.
    const tell = (next: boolean) => () => startTransition(() => setIsBehind(next));
    const stops = [
      navigation.addListener('blur', tell(true)),
      navigation.addListener('focus', tell(false)),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [isWanted, navigation]);
  return isWanted && !isCalm && !isBehind;
}

const AFTER_RESIZE = 100;

/** What all pagers turn their pages with: by touch, and with the mouse. */
export function Pager<Item>({
  data,
  renderPage,
  keyExtractor,
  width,
  height,
  index,
  onIndexChange,
  onSettle,
  endless = false,
  turnsEvery,
  bounces = true,
  scrollEnabled = true,
  keeps = data.length,
  placeholder,
  ref,
}: PagerProps<Item>) {
  const carousel = useRef<CarouselRef>(null);
  const guard = useDragGuard();
  const shown = useRef(index);

  useImperativeHandle(ref, () => ({
    turnTo: (page) => carousel.current?.scrollTo({ index: page, animated: true }),
  }));

  const isTurning = useTurning(turnsEvery !== undefined);

  const offset = useSharedValue(-index * width);
  // The carousel converts the offset when its width changes, but not to the same page.
  useEffect(() => {
    const page = shown.current;
    const timer = setTimeout(() => {
      offset.value = -page * width;
    }, AFTER_RESIZE);
    return () => clearTimeout(timer);
  }, [width, offset]);

  const settle = useRef(onSettle);
  settle.current = onSettle;
  const drag = usePageDrag({
    width,
    count: data.length,
    offset,
    endless,
    bounces,
    enabled: scrollEnabled && data.length > 1,
    onSettle: useCallback((page: number) => settle.current?.(page), []),
  });

  const follow = (progress: number) => {
    const next = Math.round(progress) % data.length;
    if (next === shown.current) return;
    shown.current = next;
    onIndexChange(next);
  };

  const isKept = (page: number) => {
    const distance = Math.abs(page - index);
    return distance <= keeps || (endless && data.length - distance <= keeps);
  };

  return (
    <GestureDetector gesture={drag.gesture} touchAction="pan-y">
      <View ref={guard} collapsable={false}>
        <Carousel
          ref={carousel}
          data={data as Item[]}
          defaultIndex={Math.min(index, Math.max(data.length - 1, 0))}
          keyExtractor={keyExtractor}
          renderItem={({ item, index: page, relativeProgress }) => (
            <Page distance={relativeProgress}>
              {isKept(page) ? renderPage(item, page) : placeholder}
            </Page>
          )}
          style={{ width, height }}
          loop={endless}
          autoplay={isTurning && !drag.isTouched}
          autoplayInterval={turnsEvery}
          scrollEnabled={false}
          scrollOffsetValue={offset}
          onProgressChange={follow}
          onSnapToItem={onSettle}
        />
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
