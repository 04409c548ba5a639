import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import { BackHandler } from '~/platform/device/system';

/**
 * Takes the hardware back button while `active`, before everything that listened earlier. While the
 * screen around is covered, the presses are for others.
 */
export function useBackButton(active: boolean, onBack?: () => void) {
  const navigation = useContext(NavigationContext);
  const handler = useRef(onBack);
  handler.current = onBack;
  useEffect(() => {
    if (!active) return;
    const listen = () =>
      BackHandler.addEventListener('hardwareBackPress', () => {
        if (navigation?.isFocused() === false) return false;
        handler.current?.();
        return true;
      });
    let subscription = listen();
    // The screen listens anew when it comes back, and would be asked first.
    const stopFocus = navigation?.addListener('focus', () => {
      subscription.remove();
      subscription = listen();
    });
    return () => {
      stopFocus?.();
      subscription.remove();
    };
  }, [active, navigation]);
}
