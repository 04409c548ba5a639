const NAME = 'trellik.places';

/** The extension's name, or the name of something that belongs to it. */
export const ext = (resource?: string) => (resource ? `${NAME}.${resource}` : NAME);

/** Also the schema under which favourite places are kept. */
export const PLACES_SCHEMA = ext('places');
export const PLACE_DETAILS_SCREEN = ext('PlaceDetails');
