import { useState } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

/** So long the content may take to grow back to its height. */
const GROWING_MS = 2000;

type Keeper = Required<Pick<ScrollViewProps, 'onScroll' | 'onContentSizeChange'>> & {
  ref: (scrollView: ScrollView | null) => void;
};

/** For a scroll view that gives way to a spinner: it comes back where the member was. */
export function useKeptPlace(): Keeper {
  const [keeper] = useState(() => {
    let view: ScrollView | null = null;
    let place = 0;
    let isReturning = false;
    let mountedAt = 0;
    return {
      ref(mounted) {
        view = mounted;
        isReturning = mounted !== null && place > 0;
        mountedAt = Date.now();
      },
      onScroll({ nativeEvent: { contentOffset } }) {
        if (Date.now() - mountedAt > GROWING_MS || contentOffset.y >= place) isReturning = false;
        if (!isReturning) place = contentOffset.y;
      },
      onContentSizeChange() {
        if (isReturning) view?.scrollTo({ y: place, animated: false });
      },
    } satisfies Keeper;
  });
  return keeper;
}
