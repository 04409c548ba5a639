import { useLayoutEffect } from 'react';
import { composeNavigationStyles } from '~/extensions/trellik.navigation/app/services/HeaderStyles';
import type { ScreenHeaderOptions } from '~/extensions/trellik.navigation/app/types';
import { useBrightHeader } from './useBrightHeader';

/** A header that lies clear over the lead picture and turns solid as the page scrolls. */
export function useHeroHeader(
  navigation: Parameters<typeof useBrightHeader>[0],
  title?: string | null,
  headerRight?: ScreenHeaderOptions['headerRight'],
) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the button is drawn anew in any case
  useLayoutEffect(() => {
    navigation.setOptions({
      // The texts' dark layer fades as the page scrolls: the buttons need a shade of their own.
      ...composeNavigationStyles(['clear', 'fade']),
      title: title ?? '',
      headerRight,
    });
  }, [navigation, title]);
  useBrightHeader(navigation);
}
