import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { BackHandlerAndroid } from '~/extensions/trellik.navigation/app/services/BackHandlerAndroid';
import { useBackPress } from '~/extensions/trellik.navigation/app/services/useBackPress';
import type { ScreenComponent, ScreenProps } from '~/extensions/trellik.navigation/app/types';

/**
 * Keeps the member on a screen that was opened with `canGoBack` false: without a back arrow or
 * swipe, and with the hardware back button leaving the app at the second press.
 */
export function withDisabledBackButton(Screen: ScreenComponent): ScreenComponent {
  return function ScreenWithDisabledBackButton(props: ScreenProps) {
    const { navigation, route } = props;
    const canGoBack = route.params?.canGoBack !== false;

    useFocusEffect(
      useCallback(() => {
        if (!canGoBack) navigation.setOptions({ headerLeft: () => null, gestureEnabled: false });
      }, [navigation, canGoBack]),
    );
    useBackPress(
      useCallback(() => {
        if (BackHandlerAndroid.isAlertDisplayed()) {
          BackHandlerAndroid.exitApp();
          return true;
        }
        if (!canGoBack) BackHandlerAndroid.displayAlert();
        return !canGoBack;
      }, [canGoBack]),
    );
    return <Screen {...props} />;
  };
}
