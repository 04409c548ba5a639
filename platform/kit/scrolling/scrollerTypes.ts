import type { ReactElement } from 'react';
import type { RefreshControlProps, ScrollViewProps } from 'react-native';

export type ScrollerProps = Omit<ScrollViewProps, 'refreshControl'> & {
  refreshControl?: ReactElement<RefreshControlProps>;
};

/** What makes any native scroll view one of the kit's. */
export interface Scroller {
  /** For the native scroll view. */
  props: ScrollViewProps;
  /** Draws the scroll view with what belongs around it. */
  frame: (scrollView: ReactElement) => ReactElement;
}
