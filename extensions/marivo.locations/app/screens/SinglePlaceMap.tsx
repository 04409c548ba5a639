/*
 * Draws a map with a single, already selected place and puts a directions button into the
 * navigation bar, which hands that place to `openMapLink`.
 */
import { useLayoutEffect } from 'react';
import { GenericNavigationBarItem } from '~/extensions/marivo.pelnova/app/components/GenericNavigationBarItem';
import { needsRecord } from '~/extensions/trellik.navigation/app/components/needsRecord';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { Screen } from '~/platform/kit';
import { MapList, type MapListProps } from '../components/map/MapList';
import { openMapLink } from '../services/openMapLink';
import type { Place } from '../state/types';

type Params = Partial<Pick<MapListProps, 'renderSelectedMarkerView'>> & { place: Place };

/**
 * Stands in when the route brings no renderer, so that selecting the marker adds no view. Being
 * outside the component, it stays the same function on each render.
 */
const drawNothing = () => null;

function SinglePlaceMapView({ navigation, route }: ScreenProps) {
  const { place, renderSelectedMarkerView = drawNothing } = getRouteParams<Params>({ route });
  // A layout effect runs before the screen is painted, so the button doesn't pop in later. With
  // `place` as a dependency, the handler opens the current place.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <GenericNavigationBarItem
          nodeName="IconNode"
          iconName="directions"
          iconRestProps={{ defaultIcon: 'directions' }}
          action={{ handler: () => openMapLink(place) }}
        />
      ),
    });
  }, [navigation, place]);
  return (
    <Screen>
      <MapList
        places={[place]}
        selectedPlace={place}
        renderSelectedMarkerView={renderSelectedMarkerView}
      />
    </Screen>
  );
}

/** One place on a map of its own, from where the way there can be looked up. */
export const SinglePlaceMap = needsRecord('place', SinglePlaceMapView);
