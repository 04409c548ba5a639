import { getExtensionSettings } from '~/extensions/trellik.application/app/state/selectors';
import { ext } from '../const';
import type { SettingsGroup } from '../state/types';

let bundledSettings: Record<string, SettingsGroup> | undefined;

function parseSettings(state: object): Record<string, SettingsGroup> {
  try {
    const settings = JSON.parse(getExtensionSettings(state, ext()).customExtensionSettings);
    if (typeof settings !== 'object' || settings === null) throw new Error('no settings groups');
    return settings;
  } catch (error) {
    console.warn(`An error occurred while parsing bundled settings: ${(error as Error).message}`);
    return {};
  }
}

/**
 * One group of the settings that are built into the app. They are read once, so the configuration
 * must have loaded before the first call.
 */
export function getBundledSettings(state: object, group = ''): SettingsGroup {
  bundledSettings ??= parseSettings(state);
  return bundledSettings[group] ?? {};
}
