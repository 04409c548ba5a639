import type { ReactNode } from 'react';

type DrawItem = (buttonProps?: object) => ReactNode;

/** Items that the backend's settings put into the header of every screen. */
export const globalNavigationBarItems = (): {
  headerLeft?: DrawItem;
  headerRight?: DrawItem;
} => ({});
