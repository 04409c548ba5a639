export { MenuListScreen, MenuSmallListScreen } from './connectedScreens';
export { MenuDetailsScreen } from './MenuDetailsScreen';
