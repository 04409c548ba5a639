/*
 * Connects the plain list classes to the store and exports them as the screens to register.
 * Content lists and favourites lists use different connectors, but both read the places through
 * getAllPlaces.
 */
import { connectContentList } from '~/extensions/trellik.cms/app/screens/connectContentList';
import { connectFavoritesList } from '~/extensions/trellik.favorites/app/screens/connectFavoritesList';
import type { ScreenComponent } from '~/extensions/trellik.navigation/app/types';
import { ext, PLACES_SCHEMA } from '../const';
import { getAllPlaces } from '../state/reducer';
import * as favorites from './FavoritesList';
import * as lists from './placesLists';

/**
 * The name becomes the key of the styles. For the grid it must match the theme's PlacesGridScreen
 * entry, or the list loses its margins.
 */
const connectList = (name: string, Screen: ScreenComponent) =>
  connectContentList(Screen, { styleName: ext(name), selectCollections: getAllPlaces });

/**
 * Needs the schema too, since favourites are kept by schema.
 */
const connectFavorites = (name: string, Screen: ScreenComponent) =>
  connectFavoritesList(Screen, {
    styleName: ext(name),
    schema: PLACES_SCHEMA,
    selectLoaded: getAllPlaces,
  });

export const PlacesListScreen = connectList('PlacesList', lists.PlacesList);
export const PlacesListWithIcons = connectList('PlacesListWithIcons', lists.PlacesListWithIcons);
export const PlacesGridScreen = connectList('PlacesGridScreen', lists.PlacesGridScreen);
export const FavoritesList = connectFavorites('FavoritesList', favorites.FavoritesList);
export const FavoritesListWithIcons = connectFavorites(
  'FavoritesListWithIcons',
  favorites.FavoritesListWithIcons,
);
