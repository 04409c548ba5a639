import { useLayoutEffect } from 'react';
import { openMaps } from '~/extensions/trellik.about/app/services/openMaps';
import {
  type HeaderButtonProps,
  HeaderIconButton,
} from '~/extensions/trellik.navigation/app/components/HeaderIconButton';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { Screen } from '~/platform/kit';
import { MapList } from '../components/MapList';
import type { PlaceItem } from '../types';

export function SinglePlaceMap(props: ScreenProps) {
  const { navigation } = props;
  const { place, title } = getRouteParams(props) as { place: PlaceItem; title?: string };
  useLayoutEffect(() => {
    navigation.setOptions({
      title,
      headerRight: (button: HeaderButtonProps) => (
        <HeaderIconButton
          {...button}
          iconName="directions"
          onPress={() => openMaps(place.location, place.location?.formattedAddress)}
        />
      ),
    });
  }, [navigation, place, title]);
  return (
    <Screen>
      <MapList places={[place]} selectedPlace={place} />
    </Screen>
  );
}
