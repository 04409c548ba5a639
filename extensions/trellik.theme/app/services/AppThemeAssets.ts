/*
 * Holds the addresses of the active icons by name in one shared instance. `updateActiveIconsMap`
 * replaces the whole map, and `getIconUrl` gives undefined for an unknown name or before the first
 * update.
 */
import type { Theme } from '../state/types';

type IconsMap = Record<string, string>;

function createIconsMap(theme: Theme): IconsMap {
  if (!theme?.iconsIncluded) {
    throw new Error(
      "Trying to resolve theme icons map but provided theme didn't implement Trellik theme interface." +
        'Trellik theme should have "iconsIncluded" property.',
    );
  }
  // No separator is added: with `icons` 'a/' the name 'home' gives 'a/home'.
  return Object.fromEntries(theme.iconsIncluded.map((name) => [name, theme.icons + name]));
}

class AppThemeAssets {
  activeIconsMap: IconsMap = {};

  /** The icons of the theme; those of a second theme lie over them. */
  updateActiveIconsMap(theme: Theme, second?: Theme) {
    // If either theme lacks `iconsIncluded`, this throws before the assignment and the old map
    // stays.
    this.activeIconsMap = {
      ...createIconsMap(theme),
      ...(second && second !== theme ? createIconsMap(second) : undefined),
    };
  }

  getIconUrl(name: string): string | undefined {
    return this.activeIconsMap[name];
  }
}

export const appThemeAssets = new AppThemeAssets();
