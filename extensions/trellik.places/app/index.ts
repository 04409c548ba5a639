/*
 * Exposes the screens, the reducer and the action that opens the list.
 */
import { openPlacesList } from './services/openPlacesList';

export { PLACE_DETAILS_SCREEN, PLACES_SCHEMA } from './const';
export * as screens from './screens';
export { reducer } from './state/reducer';

export const actions = { openPlacesList };
