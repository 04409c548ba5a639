import { useLayoutEffect } from 'react';
import { openMaps } from '~/extensions/trellik.about/app/services/openMaps';
import { MapView } from '~/extensions/trellik.application/app/components/MapView';
import {
  type HeaderButtonProps,
  HeaderIconButton,
} from '~/extensions/trellik.navigation/app/components/HeaderIconButton';
import { composeNavigationStyles } from '~/extensions/trellik.navigation/app/services/HeaderStyles';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { Screen } from '~/platform/kit';

export function SingleEventMapScreen(props: ScreenProps) {
  const { navigation } = props;
  const { title = '', marker } = getRouteParams(props).event;
  useLayoutEffect(() => {
    navigation.setOptions({
      ...composeNavigationStyles(['noBorder']),
      title,
      headerRight: (button: HeaderButtonProps) => (
        <HeaderIconButton
          {...button}
          iconName="directions"
          onPress={() => openMaps(marker, title)}
        />
      ),
    });
  }, [navigation, title, marker]);
  return (
    <Screen>
      <MapView markers={[marker]} selectedMarker={marker} initialRegion={marker} />
    </Screen>
  );
}
