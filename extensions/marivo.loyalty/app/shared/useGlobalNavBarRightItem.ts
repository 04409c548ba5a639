import { useEffect } from 'react';
import { useGlobalNavigationBarItems } from '~/extensions/marivo.pelnova/app/services/navigation/globalNavigationBarItems';
import type { Navigation } from '~/extensions/trellik.navigation/app/types';

/** Puts the header item that the settings give to all screens into one that asks for it. */
export function useGlobalNavBarRightItem(isWanted: boolean, navigation: Navigation) {
  const { headerRight } = useGlobalNavigationBarItems();
  useEffect(() => {
    if (isWanted && headerRight) navigation.setOptions({ headerRight });
  }, [isWanted, headerRight, navigation]);
}
