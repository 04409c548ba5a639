import { useEffect } from 'react';
import { MapView } from '~/extensions/trellik.application/app/components/MapView';
import {
  type HeaderButtonProps,
  HeaderIconButton,
} from '~/extensions/trellik.navigation/app/components/HeaderIconButton';
import { composeNavigationStyles } from '~/extensions/trellik.navigation/app/services/HeaderStyles';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { Screen } from '~/platform/kit';
import { openMaps } from '../services/openMaps';

/** Where the business is, with the way there. */
export function MapScreen(props: ScreenProps) {
  const { navigation } = props;
  const { marker, title } = getRouteParams(props);
  useEffect(() => {
    navigation.setOptions({
      ...composeNavigationStyles(['noBorder']),
      title,
      headerRight: (button: HeaderButtonProps) => (
        <HeaderIconButton
          {...button}
          iconName="directions"
          onPress={() => openMaps(marker, marker?.title)}
        />
      ),
    });
  });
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
