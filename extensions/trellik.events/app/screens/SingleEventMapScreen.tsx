/*
 * Shows the place of one event on a map of its own, and gives the header an action that opens the
 * same place in a maps app.
 */
import { openMaps } from '~/extensions/trellik.about/app/services/openMaps';
import { useMapHeader } from '~/extensions/trellik.about/app/services/useMapHeader';
import { MapView } from '~/extensions/trellik.application/app/components/MapView';
import type { MapMarker } from '~/extensions/trellik.application/app/components/MapViewBase';
import { needsRecord } from '~/extensions/trellik.navigation/app/components/needsRecord';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { Screen } from '~/platform/kit';

interface Params {
  /**
   * The details screen adds latitudeDelta and longitudeDelta to the marker, which is why it can
   * also serve as the map's initial region.
   */
  event: { title?: string; marker: MapMarker };
}

function SingleEventMap(props: ScreenProps) {
  const { title = '', marker } = getRouteParams<Params>(props).event;
  useMapHeader(props.navigation, title, () => openMaps(marker, title));
  return (
    <Screen>
      <MapView markers={[marker]} selectedMarker={marker} initialRegion={marker} />
    </Screen>
  );
}

/**
 * The component reads its event param without a check, so it is exported only behind needsRecord.
 */
export const SingleEventMapScreen = needsRecord('event', SingleEventMap);
