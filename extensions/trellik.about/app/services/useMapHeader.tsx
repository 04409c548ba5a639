import { useLayoutEffect } from 'react';
import {
  type HeaderButtonProps,
  HeaderIconButton,
} from '~/extensions/trellik.navigation/app/components/header/HeaderIconButton';
import { composeNavigationStyles } from '~/extensions/trellik.navigation/app/services/HeaderStyles';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';

/** The header of a map of one place: its title, and a button that shows the way there. */
export function useMapHeader(
  navigation: ScreenProps['navigation'],
  title: string | undefined,
  showWay: () => void,
  looks = ['noBorder'],
) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a map's place never changes
  useLayoutEffect(() => {
    navigation.setOptions({
      ...composeNavigationStyles(looks),
      title,
      headerRight: (button: HeaderButtonProps) => (
        <HeaderIconButton {...button} iconName="directions" onPress={showWay} />
      ),
    });
  }, [navigation, title]);
}
