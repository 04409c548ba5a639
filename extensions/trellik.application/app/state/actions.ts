import { readConfiguration } from '~/config';
import { find, loaded } from '~/platform/resource-store';
import { CONFIGURATION_SCHEMA, CONFIGURATION_TAG, ext } from '../const';

export const HIDE_SHORTCUTS = ext('HIDE_SHORTCUTS');
export const SHOW_SHORTCUT = ext('SHOW_SHORTCUT');
export const SHOW_ALL_SHORTCUTS = ext('SHOW_ALL_SHORTCUTS');
export const QUEUE_TARGET_COMPLETED = ext('QUEUE_TARGET_COMPLETED');
export const RESTART_APP = ext('RESTART_APP');
/** Sent by navigation when its first navigator stands. */
export const SET_NAVIGATION_INITIALIZED = 'trellik.navigation.SET_NAVIGATION_INITIALIZED';
/** Reserved names, which no action of this app carries. */
export const EXECUTE_SHORTCUT = ext('EXECUTE_SHORTCUT');
export const SET_ACTIVE_SHORTCUT = ext('SET_ACTIVE_SHORTCUT');

/** Takes shortcuts out of the app's navigation. */
export const hideShortcuts = (shortcutIds: string[]) => ({ type: HIDE_SHORTCUTS, shortcutIds });
export const showShortcut = (shortcutId: string) => ({ type: SHOW_SHORTCUT, shortcutId });
export const showAllShortcuts = () => ({ type: SHOW_ALL_SHORTCUTS });

/** Says that a member of the start-up queue has finished its start. */
export const setQueueTargetComplete = (extension: string) => ({
  type: QUEUE_TARGET_COMPLETED,
  payload: extension,
});

/** Makes the whole app start anew. */
export const restartApp = () => ({ type: RESTART_APP });

export const fetchConfiguration = (appId: number | string) =>
  find(CONFIGURATION_SCHEMA, CONFIGURATION_TAG, { appId });

export const loadLocalConfiguration = () =>
  loaded(readConfiguration(), CONFIGURATION_SCHEMA, CONFIGURATION_TAG);
