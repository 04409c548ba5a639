import { getExtensionSettings } from '~/extensions/trellik.application/app/state/selectors';
import type { Sent } from '~/platform/http';
import { ext } from '../const';
import type { SettingsGroup, SettingsGroups } from '../state/settings';

let bundledSettings: Sent<SettingsGroups> | undefined;

function parseSettings(state: unknown): Sent<SettingsGroups> {
  try {
    const { customExtensionSettings = '{}' } = getExtensionSettings(state, ext());
    const settings = JSON.parse(customExtensionSettings);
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
export function getBundledSettings<Name extends keyof SettingsGroups>(
  state: unknown,
  group: Name,
): SettingsGroup<Name> | undefined {
  bundledSettings ??= parseSettings(state);
  return bundledSettings[group];
}
