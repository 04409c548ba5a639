/*
 * Gathers what the extension offers to the rest of the app, and hands over the storing middleware
 * and the English texts in the form of `middleware` and `trellik`.
 */
import { storeFavorites } from './state/middleware';
import { en } from './translations/en';

export { Favorite } from './components/Favorite';
export { appDidMount } from './lifecycle';
export { FavoritesListScreen } from './screens/FavoritesListScreen';
export { deleteFavorite, fetchFavoritesData, saveFavorite } from './state/actions';
export { reducer } from './state/reducer';
export {
  getFavoriteCollection,
  getFavoriteItems,
  isFavoriteItem,
  isFavoritesSchema,
} from './state/selectors';

export const middleware = [storeFavorites];
export const trellik = { i18n: { translations: { en } } };
