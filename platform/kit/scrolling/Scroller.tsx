import type { Ref } from 'react';
import { ScrollView } from 'react-native';
import type { ScrollerProps } from './scrollerTypes';
import { useScroller } from './useScroller';

/** What the scroll view and the lists scroll with; has no style entry of its own. */
export function Scroller({ ref, ...props }: ScrollerProps & { ref?: Ref<ScrollView> }) {
  const scroller = useScroller(props);
  return scroller.frame(<ScrollView {...scroller.props} ref={ref} />);
}
