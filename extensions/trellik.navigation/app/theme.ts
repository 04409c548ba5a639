import type { Style } from '~/platform/kit';
import { ext } from './const';
import { getCardList, getIconGrid, getList, getTileGrid } from './styles/folders';
import { getFragments } from './styles/fragments';
import { getNavigationBar } from './styles/header';
import { getDrawer, getTabBar } from './styles/menus';

/** The navigation's part of the app's style tree. */
export const createStyles = (): Style => ({
  ...getFragments(),
  [ext('NavigationBar')]: getNavigationBar(),
  ...getTabBar(),
  ...getDrawer(),
  [ext('IconGrid')]: getIconGrid(),
  [ext('List')]: getList(),
  [ext('TileGrid')]: getTileGrid(),
  [ext('CardList')]: getCardList(),
});
