/*
 * Shows one place on a map of its own, with a header action that opens the way there in a maps
 * app. The place comes from the route parameters under the key that needsRecord is given.
 */
import { openMaps } from '~/extensions/trellik.about/app/services/openMaps';
import { useMapHeader } from '~/extensions/trellik.about/app/services/useMapHeader';
import { needsRecord } from '~/extensions/trellik.navigation/app/components/needsRecord';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { Screen } from '~/platform/kit';
import { MapList } from '../components/MapList';
import type { PlaceItem } from '../state/types';

function SinglePlaceMapView(props: ScreenProps) {
  // The title is a separate parameter, which the details screen fills with the place's name.
  const { place, title } = getRouteParams<{ place: PlaceItem }>(props);
  const showWay = () => openMaps(place.location, place.location?.formattedAddress);
  useMapHeader(props.navigation, title, showWay, []);
  return (
    <Screen>
      <MapList places={[place]} selectedPlace={place} />
    </Screen>
  );
}

export const SinglePlaceMap = needsRecord('place', SinglePlaceMapView);
