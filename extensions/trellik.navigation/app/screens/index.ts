export { CardList } from './CardList';
export { IconGrid } from './IconGrid';
export { List } from './List';
export { None } from './None';
export { NoScreens } from './NoScreens';
export { TileGrid } from './TileGrid';
