import { CardList } from '~/extensions/trellik.navigation/app/screens/CardList';
import { IconGrid } from '~/extensions/trellik.navigation/app/screens/IconGrid';
import { List } from '~/extensions/trellik.navigation/app/screens/List';
import { TileGrid } from '~/extensions/trellik.navigation/app/screens/TileGrid';

export const screens = { List, IconGrid, CardList, TileGrid };
export const actions = {};
export const reducer = {};
