/*
 * Turns the menu's shortcuts into modal screen registrations: one entry for each screen that a
 * shortcut can reach, carrying the shortcut, its settings for that screen and its title as opening
 * values.
 */
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { drawShortcutTitle } from '../navigators/screenOptions';
import type { Screens } from '../types';
import { registerModalScreens } from './ModalScreens';
import { collectShortcutScreens, getScreenSettings } from './shortcuts';

/** Lets every screen of the menu open as a modal screen too. */
export function registerShortcutScreens(shortcuts: Shortcut[], screens: Screens) {
  // Two shortcuts of one extension yield the same screen names; as the first registration of a
  // name wins, the earlier shortcut's parameters stay.
  const opening = shortcuts.filter(({ screen }) => screen);
  registerModalScreens(
    opening.flatMap((shortcut) =>
      collectShortcutScreens(shortcut, screens).map((name) => ({
        name,
        initialParams: { shortcut, screenSettings: getScreenSettings(shortcut, name) },
        options: { headerTitle: drawShortcutTitle(shortcut) },
      })),
    ),
  );
}
