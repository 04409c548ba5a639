/*
 * Shows one marker on a map and puts a directions button in the header. Marker and title come from
 * the route; a press hands the marker to `openMaps`, with the marker's own title as the search
 * text.
 */
import { MapView } from '~/extensions/trellik.application/app/components/MapView';
import type { MapMarker } from '~/extensions/trellik.application/app/components/MapViewBase';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { Screen } from '~/platform/kit';
import { openMaps } from '../services/openMaps';
import { useMapHeader } from '../services/useMapHeader';

/** Where the business is, with the way there. */
export function MapScreen(props: ScreenProps) {
  // The marker may be missing: the map then gets an empty list and no region, and the button does
  // nothing.
  const { marker, title } = getRouteParams<{ marker?: MapMarker }>(props);
  useMapHeader(props.navigation, title, () => openMaps(marker, marker?.title));
  return (
    <Screen>
      <MapView
        markers={marker ? [marker] : []}
        selectedMarker={marker}
        initialRegion={marker && { ...marker, latitudeDelta: 0.03, longitudeDelta: 0.03 }}
      />
    </Screen>
  );
}
