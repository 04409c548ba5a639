export {
  FavoritesList,
  FavoritesListWithIcons,
  PlacesGridScreen,
  PlacesListScreen,
  PlacesListWithIcons,
} from './connectedScreens';
export {
  MediumPlaceDetails,
  MediumPlaceDetails as SolidNavbarMediumPlaceDetails,
  PlaceDetails,
  PlaceDetails as SolidNavbarPlaceDetails,
} from './PlaceDetails';
export { SinglePlaceMap } from './SinglePlaceMap';
