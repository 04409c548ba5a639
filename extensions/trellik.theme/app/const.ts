import { createExt } from '~/platform/app-builder';

export const ext = createExt('trellik.theme');

/** Type of the configuration's theme records. */
export const THEMES_SCHEMA = 'trellik.core.themes';

export const TAB_BAR_ITEM_HEIGHT = 60;
