/*
 * Opens the details with the whole place as a parameter, so that screen needs no lookup in the
 * store.
 */
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { PLACE_DETAILS_SCREEN } from '../const';
import type { PlaceItem } from '../state/types';

export function openPlaceDetails(place: PlaceItem) {
  navigateTo(PLACE_DETAILS_SCREEN, {
    title: place.name,
    place,
    analyticsPayload: { itemId: place.id, itemName: place.name },
  });
}
