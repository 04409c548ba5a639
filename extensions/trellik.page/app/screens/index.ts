/** The builder offers the page under several names, one for each look of the header. */
export {
  CategoryPage as ClearNavbarLargePageScreen,
  CategoryPage as ClearNavbarMediumPageScreen,
  CategoryPage as PageScreen,
  CategoryPage as SolidNavbarLargePageScreen,
  CategoryPage as SolidNavbarMediumPageScreen,
} from './CategoryPage';
