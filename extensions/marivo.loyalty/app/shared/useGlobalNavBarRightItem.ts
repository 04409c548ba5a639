import { useEffect } from 'react';
import { globalNavigationBarItems } from '~/extensions/marivo.pelnova/app/services/globalNavigationBarItems';

/** Puts the header item that the settings give to all screens into one that asks for it. */
export function useGlobalNavBarRightItem(isWanted: boolean, navigation: any) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: decided once.
  useEffect(() => {
    const { headerRight } = isWanted ? globalNavigationBarItems() : {};
    if (headerRight) navigation.setOptions({ headerRight });
  }, []);
}
