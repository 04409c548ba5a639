/*
 * Stacks two maps around the same centre: one with two single markers, one that gathers forty
 * generated places into groups. The upper map reports its region into state, and the caption
 * between them prints its centre.
 */
import { useState } from 'react';
import {
  Caption,
  ClusteringMap,
  PlatformMap,
  PlatformMarker,
  type Region,
  Screen,
  Text,
  View,
} from '~/platform/kit';

const VIENNA = { latitude: 48.2082, longitude: 16.3738 };
/**
 * Sine and cosine of the key scatter the places, yet put them in the same spots on every run. Key
 * 0 gives 48.2082 and 16.4338. No place is further off than 0.04 and 0.06, which fits the lower
 * map's span of 0.1 by 0.15.
 */
const shops = Array.from({ length: 40 }, (_, key) => ({
  key,
  location: {
    latitude: VIENNA.latitude + Math.sin(key * 7) * 0.04,
    longitude: VIENNA.longitude + Math.cos(key * 3) * 0.06,
  },
}));

/**
 * A radius of half the side makes the square a circle.
 */
const bubble = {
  width: 36,
  height: 36,
  borderRadius: 18,
  backgroundColor: '#ffffff',
  borderWidth: 1,
  borderColor: '#9c3f15',
};

/** Above single places, below places in groups. */
export function MapsPage() {
  // Stays undefined until the map first reports, and the caption is blank until then.
  const [region, setRegion] = useState<Region>();
  return (
    <Screen>
      <PlatformMap initialRegion={VIENNA} showsUserLocation onRegionChange={setRegion}>
        <PlatformMarker coordinate={VIENNA} title="Café Central" description="Herrengasse 14" />
        <PlatformMarker coordinate={{ latitude: 48.211, longitude: 16.371 }} title="Café Nord" />
      </PlatformMap>
      <Caption styleName="sm-gutter">
        {region && `${region.latitude.toFixed(4)}, ${region.longitude.toFixed(4)}`}
      </Caption>
      <ClusteringMap
        data={shops}
        radius={30}
        extent={256}
        initialRegion={{ ...VIENNA, latitudeDelta: 0.1, longitudeDelta: 0.15 }}
        renderMarker={({ location }) => <PlatformMarker coordinate={location} />}
        renderCluster={({ pointCount, coordinate }, onPress) => (
          <PlatformMarker coordinate={coordinate} onPress={onPress}>
            <View styleName="center" style={bubble}>
              <Text style={{ color: '#9c3f15' }}>{`${pointCount}`}</Text>
            </View>
          </PlatformMarker>
        )}
      />
    </Screen>
  );
}
