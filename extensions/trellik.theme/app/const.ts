const NAME = 'trellik.theme';

/** The extension's name, or the name of something that belongs to it. */
export const ext = (resource?: string) => (resource ? `${NAME}.${resource}` : NAME);

/** Type of the configuration's theme records. */
export const THEMES_SCHEMA = 'trellik.core.themes';

export const TAB_BAR_ITEM_HEIGHT = 60;
