/*
 * Answers questions about screens from the shortcuts kept in the application's state and from the
 * current route. Two lookups share the same list of stored shortcuts, which is empty when the
 * state has none.
 */
import { getExtensionState } from '~/extensions/trellik.application/app/state/selectors';
import type { ScreenEntry } from '~/extensions/trellik.application/app/types';
import { getCurrentRoute } from '~/extensions/trellik.navigation/app/services/navigation';
import { hasExtension } from '~/extensions/trellik.state/app/getExtension';
import type { StoredRecord } from '~/platform/resource-store';

const storedShortcuts = (state: unknown): StoredRecord[] =>
  Object.values(getExtensionState(state)?.shortcuts ?? {});

/** Whether some shortcut of the app opens with this screen. */
export const hasScreen = (state: unknown, screenName: string) =>
  storedShortcuts(state).some((shortcut) => shortcut.attributes?.screen === screenName);

export function getShortcutForScreen(state: unknown, screenName: string) {
  // The first two parts name the extension: "marivo.loyalty.EditProfileScreen" gives
  // "marivo.loyalty". Without that extension no shortcut is looked up.
  if (!hasExtension(screenName.split('.').slice(0, 2).join('.'))) return undefined;
  // If several shortcuts list the screen, the last stored one wins.
  return storedShortcuts(state).findLast(({ attributes }) => {
    const screens = attributes?.screens as ScreenEntry[] | undefined;
    return screens?.some(({ canonicalName }) => canonicalName === screenName);
  });
}

/**
 * Compares route keys, not screen names.
 */
export const isScreenActive = (route: { key: string }) => getCurrentRoute()?.key === route.key;
