export {
  LoyaltyPlaceDetails,
  MediumPlaceDetails,
  PlaceDetails,
  PlaceDetailsFixedNavbar,
  ScalablePlaceDetails,
} from './connectedDetails';
export { MaterialPlacesListScreen } from './MaterialPlacesListScreen';
export { PlacesListScreen } from './PlacesList';
export { PlacesListWithIcons } from './PlacesListWithIcons';
export { ShopActivityFeedScreen } from './ShopActivityFeedScreen';
export { SinglePlaceMap } from './SinglePlaceMap';
