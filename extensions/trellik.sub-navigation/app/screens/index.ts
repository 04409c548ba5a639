export { CardList } from '~/extensions/trellik.navigation/app/screens/CardList';
export { IconGrid } from '~/extensions/trellik.navigation/app/screens/IconGrid';
export { List } from '~/extensions/trellik.navigation/app/screens/List';
export { TileGrid } from '~/extensions/trellik.navigation/app/screens/TileGrid';
