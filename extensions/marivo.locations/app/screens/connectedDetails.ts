/*
 * Connects the variants of the details screen to the store, each under its own `ext` name. The
 * modules are imported as namespaces because the exports here bear the same names as the classes.
 */
import { ext } from '../const';
import * as loyalty from './LoyaltyPlaceDetails';
import * as medium from './MediumPlaceDetails';
import * as plain from './PlaceDetails';
import * as scalable from './ScalablePlaceDetails';

const { connectPlaceDetails } = plain;

export const PlaceDetails = connectPlaceDetails(plain.PlaceDetails, ext('PlaceDetails'));
/**
 * The same class as above; just the name passed along differs.
 */
export const PlaceDetailsFixedNavbar = connectPlaceDetails(
  plain.PlaceDetails,
  ext('PlaceDetailsFixedNavbar'),
);
export const MediumPlaceDetails = connectPlaceDetails(
  medium.MediumPlaceDetails,
  ext('MediumPlaceDetails'),
);
export const ScalablePlaceDetails = connectPlaceDetails(
  scalable.ScalablePlaceDetails,
  ext('ScalablePlaceDetails'),
);
export const LoyaltyPlaceDetails = connectPlaceDetails(
  loyalty.LoyaltyPlaceDetails,
  ext('LoyaltyPlaceDetails'),
);
