import { useState } from 'react';
import { Dimensions, type LayoutChangeEvent } from 'react-native';

/**
 * A pager is as high as its place allows. Where the place has no height of its own, as inside a
 * scroll view, the highest page decides.
 */
export function usePagerSize() {
  const [width, setWidth] = useState(Dimensions.get('window').width);
  const [ownHeight, setOwnHeight] = useState<number>();
  const [pageHeights, setPageHeights] = useState<Record<number, number>>({});
  return {
    width,
    height: ownHeight || Math.max(0, ...Object.values(pageHeights)),
    /** For each page; undefined: as high as its content. */
    pageStyle: ownHeight ? { height: ownHeight } : undefined,
    /** Keeps the pages from giving the place a height before it has been measured. */
    contentStyle:
      ownHeight === 0 ? undefined : ({ position: 'absolute', top: 0, left: 0 } as const),
    measurePlace({ nativeEvent: { layout } }: LayoutChangeEvent) {
      setWidth(layout.width);
      setOwnHeight((before) => (before === 0 ? 0 : Math.round(layout.height)));
    },
    measurePage(page: number, { nativeEvent: { layout } }: LayoutChangeEvent) {
      setPageHeights((before) =>
        before[page] === layout.height ? before : { ...before, [page]: layout.height },
      );
    },
  };
}
