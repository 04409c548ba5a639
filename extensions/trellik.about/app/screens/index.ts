/** The builder offers the page under several names, one for each look of the header. */
export {
  AboutPage as AboutScreen,
  AboutPage as ClearNavbarMediumAboutScreen,
  AboutPage as SolidNavbarLargeAboutScreen,
  AboutPage as SolidNavbarMediumAboutScreen,
} from './AboutPage';
export { MapScreen } from './MapScreen';
