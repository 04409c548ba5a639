/*
 * Lists the visible children of the root shortcut in the drawer's scroll view and opens the one
 * that is pressed. The current route decides which entry is marked, and the settings of the root's
 * first screen are spread into the entries, so they share one look.
 */
import {
  type DrawerContentComponentProps,
  DrawerContentScrollView,
} from '@react-navigation/drawer';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { getCurrentRoute } from '../../services/navigation';
import { openShortcut } from '../../services/openShortcut';
import { DrawerItem } from './DrawerItem';

interface DrawerProps extends DrawerContentComponentProps {
  parentShortcut: Shortcut;
  hiddenShortcuts: string[];
}

/** The drawer's menu: one entry for each visible child of the root shortcut. */
export function Drawer({ parentShortcut, hiddenShortcuts, ...contentProps }: DrawerProps) {
  // Names are compared instead of objects, so the mark doesn't depend on the route holding the
  // same shortcut object as the menu.
  const selected = getCurrentRoute()?.params?.shortcut?.navigationCanonicalName;
  const children = parentShortcut.children ?? [];

  function open(shortcut: Shortcut) {
    openShortcut(shortcut);
    // By itself it closes only when another entry opens.
    contentProps.navigation.closeDrawer();
  }

  return (
    <DrawerContentScrollView {...contentProps}>
      {children
        .filter(({ id }) => !hiddenShortcuts.includes(id))
        .map((shortcut) => (
          <DrawerItem
            {...parentShortcut.screens?.[0]?.settings}
            key={shortcut.navigationCanonicalName}
            shortcut={shortcut}
            selected={selected === shortcut.navigationCanonicalName}
            onPress={open}
          />
        ))}
    </DrawerContentScrollView>
  );
}
