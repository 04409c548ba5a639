import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** A smaller picture shows nothing. */
const LEAST = 48;

/**
 * Codes are shown at a till, where nobody looks for them further down: the picture above them
 * shrinks or goes until all fits, and where that isn't enough, the layer opens at its end.
 */
export function useCodesInView(fullSize: number) {
  const scroller = useRef<ScrollView>(null);
  const [pictureSize, setPictureSize] = useState(fullSize);
  const [room, setRoom] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const excess = room > 0 ? contentHeight - room : 0;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the same excess may come twice
  useEffect(() => {
    if (excess < 1) return;
    setPictureSize((size) => (size - excess < LEAST ? 0 : size - excess));
    scroller.current?.scrollToEnd({ animated: false });
  }, [room, contentHeight]);

  return {
    pictureSize,
    scrollProps: {
      ref: scroller,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => setRoom(nativeEvent.layout.height),
      onContentSizeChange: (_: number, height: number) => setContentHeight(height),
    },
  };
}
