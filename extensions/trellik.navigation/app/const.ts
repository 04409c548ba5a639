import { createExt } from '~/platform/app-builder';

export const ext = createExt('trellik.navigation');

export const NO_SCREENS = ext('NoScreens');
export const NO_CONTENT = ext('NoContent');
export const TAB_BAR = ext('TabBar');
export const DRAWER = ext('Drawer');
export const GRID_STACK = ext('GridStack');
export const LIST = ext('List');
export const CARD_LIST = ext('CardList');
export const ICON_GRID = ext('IconGrid');
export const TILE_GRID = ext('TileGrid');
export const NONE = ext('None');
/** The stack of the screens that open over the whole app. */
export const MODAL = ext('Modal');
/** The outermost route that holds the main layout and the root stacks. */
export const ROOT_STACK = 'root_stack';
/** The named stack that holds every screen of the app. */
export const NAV_APP_SCREENS_STACK = 'ALL_SCREENS_STACK';

/** The layouts that a root shortcut may have. */
export const MAIN_NAVIGATION_SCREEN_TYPES = [
  TAB_BAR,
  DRAWER,
  LIST,
  CARD_LIST,
  ICON_GRID,
  TILE_GRID,
  NONE,
];

export const TAB_BAR_ITEM_HEIGHT = 60;
