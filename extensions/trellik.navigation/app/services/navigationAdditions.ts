import type { ReactNode } from 'react';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import type { Sent } from '~/platform/http';
import type { HeaderItemProps, TabStyle } from '../types';

export type HighlightedTab = Sent<TabStyle>;

/** What stands at a menu item besides the shortcut's own icon and title. */
export interface MenuItemAdditions {
  navigationItemConfig?: { hasBadge?: boolean; title?: string };
  highlightedTabs?: HighlightedTab[];
  /** Whether the screen in front belongs to this tab, wherever it was opened. */
  isActive?: boolean;
}

interface Additions {
  /** The route name is that of a tab. */
  getMenuItem(state: unknown, shortcut?: Shortcut, routeName?: string): MenuItemAdditions;
  /** Items in the header of every screen; a hook. */
  useHeaderItems(): Partial<
    Record<'headerLeft' | 'headerRight', (props: HeaderItemProps) => ReactNode>
  >;
}

/** What the features put into the menu and the headers. Navigation itself knows no feature. */
export const additions: Additions = {
  getMenuItem: () => ({}),
  useHeaderItems: () => ({}),
};

let isSet = false;

/** Called once, from an extension's root, so before the first render. */
export function setNavigationAdditions(chosen: Partial<Additions>) {
  if (isSet)
    throw new Error('Another extension already gives the menu and the headers their parts');
  isSet = true;
  Object.assign(additions, chosen);
}
