import { ext } from '../const';
import { LoyaltyPlaceDetails } from './LoyaltyPlaceDetails';
import { MaterialPlacesListScreen } from './MaterialPlacesListScreen';
import { MediumPlaceDetails } from './MediumPlaceDetails';
import { connectPlaceDetails, PlaceDetails } from './PlaceDetails';
import { PlacesListScreen } from './PlacesList';
import { PlacesListWithIcons } from './PlacesListWithIcons';
import { ScalablePlaceDetails } from './ScalablePlaceDetails';
import { ShopActivityFeedScreen } from './ShopActivityFeedScreen';
import { SinglePlaceMap } from './SinglePlaceMap';

export const screens = {
  PlacesListScreen,
  MaterialPlacesListScreen,
  PlacesListWithIcons,
  PlaceDetails: connectPlaceDetails(PlaceDetails, ext('PlaceDetails')),
  PlaceDetailsFixedNavbar: connectPlaceDetails(PlaceDetails, ext('PlaceDetailsFixedNavbar')),
  MediumPlaceDetails: connectPlaceDetails(MediumPlaceDetails, ext('MediumPlaceDetails')),
  ScalablePlaceDetails: connectPlaceDetails(ScalablePlaceDetails, ext('ScalablePlaceDetails')),
  SinglePlaceMap,
  LoyaltyPlaceDetails: connectPlaceDetails(LoyaltyPlaceDetails, ext('LoyaltyPlaceDetails')),
  ShopActivityFeedScreen,
};
