import type { Settings, ThemeAttributes } from '~/config';
import { API_ENDPOINT } from '~/config/servers';
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { getOne, getRecord, getRecords, isInitialized } from '~/platform/resource-store';
import { EXTENSIONS_SCHEMA, ext, SHORTCUTS_SCHEMA } from '../const';
import { getAppId } from '../services/getAppId';
import type { Shortcut } from '../types';
import type { reducer } from './reducer';

type ConfiguredTheme = ThemeAttributes & { id: string };

interface ThemeReference {
  id: string;
}

export interface Configuration {
  id: string;
  navigation?: Shortcut[];
  themes?: ConfiguredTheme[];
  /** The `id` is the canonical name of one of the themes. */
  activeTheme?: ThemeReference;
  defaultTheme?: ThemeReference;
}

const NO_SETTINGS = {};

export const getExtensionState = sliceReader<typeof reducer>(ext());

/** The app's configuration; nothing while it isn't loaded. */
export function getConfiguration(state: unknown): Configuration | undefined {
  const configuration = getOne<Configuration>(getExtensionState(state)?.configuration, state);
  return configuration?.id ? configuration : undefined;
}

export const isConfigurationLoaded = (state: unknown): boolean =>
  isInitialized(getConfiguration(state));

/** How the configuration sets an extension up; {} when it says nothing. */
export const getExtensionSettings = (state: unknown, extension: string): Settings =>
  getRecord<{ settings?: Settings }>(EXTENSIONS_SCHEMA, extension, state)?.settings ?? NO_SETTINGS;

/** The address of a service. The content service is the loyalty backend's, whatever is configured. */
export const getExtensionServiceUrl = (
  state: unknown,
  extension: string,
  service: string,
): string | undefined =>
  extension === 'trellik.cms'
    ? `${API_ENDPOINT}/clients/${getAppId()}`
    : getExtensionSettings(state, extension).services?.core?.[service];

export const getExtensionCloudUrl = (state: unknown, extension: string): string | undefined =>
  getExtensionSettings(state, extension).services?.self?.cloud;

let allShortcuts: { configurationId?: string; shortcuts: Shortcut[] } | undefined;

/** Every node of the menu. Read once per configuration, which never changes in a run. */
export function getAllShortcuts(state: unknown): Shortcut[] {
  const configurationId = getConfiguration(state)?.id;
  if (!allShortcuts || allShortcuts.configurationId !== configurationId) {
    const shortcuts = getRecords<Shortcut>(SHORTCUTS_SCHEMA, state);
    allShortcuts = { configurationId, shortcuts };
  }
  return allShortcuts.shortcuts;
}

export const getShortcut = (state: unknown, shortcutId: string): Shortcut | undefined =>
  getRecord<Shortcut>(SHORTCUTS_SCHEMA, shortcutId, state);

/** The root of the menu, whose children are the tabs. */
export const getFirstShortcut = (state: unknown): Shortcut | undefined =>
  getConfiguration(state)?.navigation?.[0];

export const getHiddenShortcuts = (state: unknown): string[] =>
  getExtensionState(state).hiddenShortcuts;

export const isShortcutVisible = (state: unknown, shortcutId: string): boolean =>
  !getHiddenShortcuts(state).includes(shortcutId);

export const getAppInitQueue = (state: unknown): Record<string, boolean> =>
  getExtensionState(state).appInitQueue;

export const getAppInitQueueComplete = (state: unknown): boolean =>
  Object.values(getAppInitQueue(state)).every(Boolean);
