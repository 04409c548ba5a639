import { createExt } from '~/platform/app-builder';

export const ext = createExt('trellik.places');

/** Also the schema under which favourite places are kept. */
export const PLACES_SCHEMA = ext('places');
export const PLACE_DETAILS_SCREEN = ext('PlaceDetails');
