import type { NavigationState } from '@react-navigation/native';
import { useCallback } from 'react';
import { DRAWER, ROOT_STACK, TAB_BAR } from '../const';
import { BackHandlerAndroid } from '../services/BackHandlerAndroid';
import { useBackPress } from '../services/useBackPress';
import type { Navigation, ScreenComponent } from '../types';

const getFocusedName = (state: NavigationState | undefined) => state?.routes[state.index]?.name;

/** Whether going back from here leaves the app: the first screen of the main layout. */
export function isExitPoint(navigation: Navigation): boolean {
  const parent = navigation.getParent();
  const grandparent = parent?.getParent();
  if (navigation.getState().index !== 0 || parent?.getState().index !== 0) return false;

  const layout = getFocusedName(grandparent?.getState());
  const isFirstMenuItem = layout === TAB_BAR || layout === DRAWER;
  return isFirstMenuItem || (layout === ROOT_STACK && !grandparent?.getParent());
}

/** Asks for a second press of the hardware back button before the app is left. */
export function withBackHandling(Screen: ScreenComponent): ScreenComponent {
  return function ScreenWithBackHandling(props) {
    const { navigation } = props;
    useBackPress(
      useCallback(() => {
        if (BackHandlerAndroid.isAlertDisplayed() || !isExitPoint(navigation)) return false;
        BackHandlerAndroid.displayAlert();
        return true;
      }, [navigation]),
    );
    return <Screen {...props} />;
  };
}
