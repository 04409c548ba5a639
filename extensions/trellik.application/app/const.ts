const NAME = 'trellik.application';

/** The extension's name, or the name of something that belongs to it. */
export const ext = (resource?: string) => (resource ? `${NAME}.${resource}` : NAME);

export const CONFIGURATION_SCHEMA = 'trellik.core.configuration';
export const CONFIGURATION_TAG = 'configuration';
export const APPLICATION_SCHEMA = 'trellik.core.application';
export const EXTENSIONS_SCHEMA = 'trellik.core.extensions';
export const SHORTCUTS_SCHEMA = 'trellik.core.shortcuts';
export const SCREENS_SCHEMA = 'trellik.core.screens';

/** The phone's word for an app in front. */
export const ACTIVE_APP_STATE = 'active';
