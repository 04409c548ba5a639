import type { ReactElement } from 'react';
import type { Settings } from '~/config';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import type { Screens } from '../types';

/** What every main layout gets. */
export interface LayoutProps {
  /** The root shortcut; its children are the menu. */
  parentShortcut: Shortcut;
  hiddenShortcuts: string[];
  screens: Screens;
}

export const getLayoutSettings = (root: Shortcut): Settings => root.screens?.[0]?.settings ?? {};

/** The route of the child that is to be open first, if the navigator holds it. */
export function getStartingRoute(
  root: Shortcut,
  routes: ReactElement<{ name: string }>[],
): string | undefined {
  const { startingScreen } = getLayoutSettings(root);
  const child = root.children?.find(({ id }) => id === startingScreen);
  const name = child?.navigationCanonicalName;
  return routes.some((route) => route.props.name === name) ? name : undefined;
}
