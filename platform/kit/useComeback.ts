import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import { onReconnect } from '~/platform/device/network';
import { AppState } from '~/platform/device/system';

/**
 * Calls back when what failed deserves another try: the member comes back to the screen or to the
 * app, or the internet is there again. The screen may lie behind others then.
 */
export function useComeback(callback: () => void, isNeeded = true) {
  const navigation = useContext(NavigationContext);
  const latest = useRef(callback);
  latest.current = callback;

  useEffect(() => {
    if (!isNeeded) return;
    const comeBack = () => latest.current();
    const watch = (wasLeft: boolean) => (isThere: boolean) => {
      if (isThere && wasLeft) comeBack();
      wasLeft = !isThere;
    };
    const setAppActive = watch(AppState.currentState !== 'active');
    const setFocused = watch(navigation?.isFocused() === false);

    const app = AppState.addEventListener('change', (state) => setAppActive(state === 'active'));
    const network = onReconnect(comeBack);
    const stopFocus = navigation?.addListener('focus', () => setFocused(true));
    const stopBlur = navigation?.addListener('blur', () => setFocused(false));
    return () => {
      app?.remove();
      network.remove();
      stopFocus?.();
      stopBlur?.();
    };
  }, [navigation, isNeeded]);
}
