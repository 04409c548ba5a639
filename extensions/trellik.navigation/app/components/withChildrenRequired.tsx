/*
 * Guards a folder's screen. It reads the shortcut from the route, replaces its children with the
 * visible ones and passes it on with the settings from the store; a folder without children gets a
 * placeholder, which differs for the app's first shortcut.
 */
import { useMemo, useState } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import {
  getFirstShortcut,
  getHiddenShortcuts,
} from '~/extensions/trellik.application/app/state/selectors';
import { NoContent } from '../screens/NoContent';
import { NoScreens } from '../screens/NoScreens';
import { getRouteParams } from '../services/navigation';
import { mapExtensionSettingsToProps } from '../state/selectors';
import type { ScreenComponent } from '../types';

/** Shows the screen only for a folder with something in it, and hands it the visible children. */
export function withChildrenRequired(Screen: ScreenComponent): ScreenComponent {
  return function ScreenWithChildren(props) {
    const { shortcut } = getRouteParams(props);
    const firstShortcut = useSelector(getFirstShortcut);
    const hiddenShortcuts = useSelector(getHiddenShortcuts);
    const barSettings = useSelector(mapExtensionSettingsToProps, shallowEqual);
    // Decided at the first render and kept, even if the first shortcut changes later.
    const [isRoot] = useState(shortcut?.id === firstShortcut?.id);

    const folder = useMemo(
      () => ({
        ...shortcut,
        children: shortcut?.children?.filter(({ id }) => !hiddenShortcuts.includes(id)) ?? [],
      }),
      [shortcut, hiddenShortcuts],
    );

    // Counts the children before hiding, so a folder with only hidden ones still opens, with an
    // empty list. A `parentCategory` lets one without children through.
    if (!shortcut?.children?.length && !shortcut?.settings?.parentCategory) {
      return isRoot ? <NoScreens /> : <NoContent />;
    }
    return (
      <Screen
        {...props}
        {...barSettings}
        firstShortcut={firstShortcut}
        hiddenShortcuts={hiddenShortcuts}
        shortcut={folder}
      />
    );
  };
}
