import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { lazyRecord } from '~/platform/app-builder';
import { ext } from '../const';
import type { ScreenComponent, Screens } from '../types';

const TITLE_REFERENCE = 'i18n:';

/** Extension names have two parts, so "trellik.rss-videos.List" belongs to "trellik.rss-videos". */
export const getExtensionNameByScreenName = (canonicalName: string) =>
  canonicalName.split('.').slice(0, 2).join('.');

/** The names of all screens of the shortcut's extension, then of those it takes from others. */
export function collectShortcutScreens(shortcut: Shortcut, screens: Screens): string[] {
  const extension = getExtensionNameByScreenName(shortcut.canonicalName);
  const own = Object.keys(screens).filter((name) => name.startsWith(`${extension}.`));
  const named = (shortcut.screens ?? []).map(({ canonicalName }) => canonicalName);
  return [...new Set([...own, ...named])].filter((name) => name in screens);
}

/** A title may refer to a text: "i18n:" and its key. */
export function getShortcutTitle(shortcut: Pick<Shortcut, 'title'>): string {
  const title = shortcut.title ?? '';
  const [, key, ...rest] = title.split(':');
  if (!title.startsWith(TITLE_REFERENCE) || rest.length > 0) return title;
  const path = ext(`baseItem.${key}`);
  return I18n.t(path, { defaultValue: path });
}

/** The app's own text for the shortcut, else the given title. */
export const translateShortcutTitle = (shortcut: Shortcut, title = shortcut.title): string =>
  I18n.t(ext(`shortcuts.${shortcut.id}`), { defaultValue: title });

/**
 * What a menu item's screen opens with, away from the item's own stack. Several items may have the
 * same screen: each keeps what the member has chosen there.
 */
export function getShortcutParams(shortcut: Shortcut, screenName = '') {
  const screenSettings = findScreenSettings(shortcut, screenName);
  return {
    shortcut,
    screenId: `${screenName}.${shortcut.id}`,
    ...(screenSettings && { screenSettings }),
  };
}

const findScreenSettings = (shortcut: Shortcut, screenName: string) =>
  shortcut.screens?.find(({ canonicalName }) => canonicalName === screenName)?.settings;

/** The settings of the shortcut's entry for a screen. */
export const getScreenSettings = (shortcut: Shortcut, screenName: string) =>
  findScreenSettings(shortcut, screenName) ?? {};

/** Screens as stacks and modal screens are registered; a component is read when its screen opens. */
export const listScreens = (screens: Screens, createName = (name: string) => name) =>
  Object.keys(screens).map((name) => ({
    name: createName(name),
    get component() {
      return screens[name];
    },
  }));

/** A shortcut may name a screen that the app doesn't have; it opens the given one instead. */
export function addMissingScreens(
  screens: Screens,
  shortcuts: Shortcut[],
  component: ScreenComponent,
): Screens {
  const named = shortcuts.flatMap((shortcut) => shortcut.screens ?? []);
  const names = new Set([...Object.keys(screens), ...named.map((entry) => entry.canonicalName)]);
  return lazyRecord([...names], (name) => screens[name] ?? component);
}
