/*
 * Shows a map whose markers can be pressed and two smaller inline maps, all fed from one list of
 * places. A press on a marker passes its title into state, and the caption below the first map
 * prints it.
 */
import { useState } from 'react';
import { InlineMap } from '~/extensions/trellik.application/app/components/InlineMap';
import { MapView } from '~/extensions/trellik.application/app/components/MapView';
import { Caption, View } from '~/platform/kit';
import { Example, Page } from '../Page';

/**
 * The inline map uses the first entry three times, as region, marker and selected marker, so the
 * selection is the very object in its marker list.
 */
const PLACES = [
  { latitude: 48.2085, longitude: 16.3721, title: 'Stephansplatz' },
  { latitude: 48.2025, longitude: 16.3688, title: 'Karlsplatz' },
  { latitude: 48.2119, longitude: 16.3779, title: 'Schwedenplatz' },
];
/**
 * The deltas are the full span, so the map covers latitudes 48.1925 to 48.2225, and all three
 * places lie inside.
 */
const REGION = { latitude: 48.2075, longitude: 16.373, latitudeDelta: 0.03, longitudeDelta: 0.03 };

export function MapViewPage() {
  // Undefined means that nothing is selected. A call without a marker also yields undefined, which
  // brings the fallback caption back.
  const [pressed, setPressed] = useState<string>();
  return (
    <Page title="MapView, InlineMap" about="Places on a map, one of which can be selected.">
      <Example name="MapView" says="A pressed marker comes to the front in its own picture.">
        <View style={{ height: 280 }}>
          <MapView
            initialRegion={REGION}
            markers={PLACES}
            onMarkerPressed={(marker) => setPressed(marker?.title)}
          />
        </View>
        <Caption>{pressed ?? 'No place selected'}</Caption>
      </Example>
      <Example name="InlineMap" says="Stands still on a details page.">
        <InlineMap initialRegion={PLACES[0]} markers={[PLACES[0]]} selectedMarker={PLACES[0]} />
      </Example>
      <Example name="medium-tall" says="The same, taller.">
        <InlineMap styleName="medium-tall" markers={PLACES} />
      </Example>
    </Page>
  );
}
