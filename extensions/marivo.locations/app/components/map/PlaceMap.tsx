/*
 * Draws a pressable inline map centred on one place, with that place's marker as the single,
 * selected one. The marker decides everything: without one the component renders nothing,
 * otherwise its coordinates become the centre of a region 0.01 degrees high, about 1.1 km from
 * north to south.
 */
import { InlineMap } from '~/extensions/trellik.application/app/components/InlineMap';
import { Touchable } from '~/platform/kit';
import { createMarkerFromPlace } from '../../services/markers';
import type { Place } from '../../state/types';

interface Props {
  place: Place;
  onPress: () => void;
}

/** A still map of the place's surroundings; nothing when it isn't known where that is. */
export function PlaceMap({ place, onPress }: Props) {
  const marker = createMarkerFromPlace(place);
  if (!marker) return null;
  const { latitude, longitude } = marker;
  return (
    <Touchable onPress={onPress} accessibilityLabel={place.name} testID="place.map">
      <InlineMap
        styleName="medium-tall"
        initialRegion={{ latitude, longitude, latitudeDelta: 0.01, longitudeDelta: 0.01 }}
        markers={[marker]}
        selectedMarker={marker}
      />
    </Touchable>
  );
}
