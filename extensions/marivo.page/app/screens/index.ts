/** The builder offers the page screen under several names, one for each look of the header. */
export {
  PageScreen,
  PageScreen as ClearNavbarLargePageScreen,
  PageScreen as SolidNavbarLargePageScreen,
  PageScreen as ClearNavbarMediumPageScreen,
  PageScreen as SolidNavbarMediumPageScreen,
} from './PageScreen';
export { PagesListScreen } from './PagesListScreen';
