import type { ComponentType } from 'react';
import { connectContentList } from '~/extensions/trellik.cms/app/screens/connectContentList';
import { connectFavoritesList } from '~/extensions/trellik.favorites/app/screens/connectFavoritesList';
import { ext, PLACES_SCHEMA } from '../const';
import { getAllPlaces } from '../state/reducer';
import { FavoritesList, FavoritesListWithIcons } from './FavoritesList';
import { MediumPlaceDetails, PlaceDetails } from './PlaceDetails';
import { PlacesGridScreen, PlacesList, PlacesListWithIcons } from './placesLists';
import { SinglePlaceMap } from './SinglePlaceMap';

const connectList = (name: string, Screen: ComponentType<any>) =>
  connectContentList(Screen, { styleName: ext(name), selectCollections: getAllPlaces });

const connectFavorites = (name: string, Screen: ComponentType<any>) =>
  connectFavoritesList(Screen, {
    styleName: ext(name),
    schema: PLACES_SCHEMA,
    selectLoaded: getAllPlaces,
  });

export const screens = {
  PlacesListScreen: connectList('PlacesList', PlacesList),
  PlacesListWithIcons: connectList('PlacesListWithIcons', PlacesListWithIcons),
  PlacesGridScreen: connectList('PlacesGridScreen', PlacesGridScreen),
  FavoritesList: connectFavorites('FavoritesList', FavoritesList),
  FavoritesListWithIcons: connectFavorites('FavoritesListWithIcons', FavoritesListWithIcons),
  PlaceDetails,
  SolidNavbarPlaceDetails: PlaceDetails,
  MediumPlaceDetails,
  SolidNavbarMediumPlaceDetails: MediumPlaceDetails,
  SinglePlaceMap,
};
