import { useCallback } from 'react';
import { BackHandlerAndroid } from '~/extensions/trellik.navigation/app/services/BackHandlerAndroid';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import { useBackPress } from '~/extensions/trellik.navigation/app/services/useBackPress';
import { useSwipeLock } from '~/extensions/trellik.navigation/app/services/useSwipeLock';
import type { ScreenComponent, ScreenProps } from '~/extensions/trellik.navigation/app/types';

/**
 * Keeps the member on a screen that was opened with `canGoBack` false, which the header knows, too:
 * without a swipe, and with the hardware back button leaving the app at the second press, unless
 * the screen was given a way out with `onBack`.
 */
export function withDisabledBackButton(Screen: ScreenComponent): ScreenComponent {
  return function ScreenWithDisabledBackButton(props: ScreenProps) {
    const { canGoBack = true, onBack } = getRouteParams(props);

    useSwipeLock(!canGoBack);
    useBackPress(
      useCallback(() => {
        if (onBack) {
          onBack();
          return true;
        }
        if (BackHandlerAndroid.isAlertDisplayed()) {
          BackHandlerAndroid.exitApp();
          return true;
        }
        if (!canGoBack) BackHandlerAndroid.displayAlert();
        return !canGoBack;
      }, [canGoBack, onBack]),
    );
    return <Screen {...props} />;
  };
}
