/*
 * Holds the names that the parts of the application extension share: its ext helper, the schemas
 * of its records, the configuration's tag and the active app state.
 */
import { createExt } from '~/platform/app-builder';

export const ext = createExt('trellik.application');

export const CONFIGURATION_SCHEMA = 'trellik.core.configuration';
export const CONFIGURATION_TAG = 'configuration';
export const APPLICATION_SCHEMA = 'trellik.core.application';
export const EXTENSIONS_SCHEMA = 'trellik.core.extensions';
export const SHORTCUTS_SCHEMA = 'trellik.core.shortcuts';
export const SCREENS_SCHEMA = 'trellik.core.screens';

/** The phone's word for an app in front. */
export const ACTIVE_APP_STATE = 'active';
