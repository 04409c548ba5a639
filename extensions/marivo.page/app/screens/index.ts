import { PageScreen } from './PageScreen';
import { PagesListScreen } from './PagesListScreen';

/** The builder offers the page screen under several names, one for each look of the header. */
export const screens = {
  PageScreen,
  ClearNavbarLargePageScreen: PageScreen,
  SolidNavbarLargePageScreen: PageScreen,
  ClearNavbarMediumPageScreen: PageScreen,
  SolidNavbarMediumPageScreen: PageScreen,
  PagesListScreen,
};
