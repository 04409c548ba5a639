import { useEffect, useRef } from 'react';
import { BackHandler } from '~/platform/device/system';

/** Takes the hardware back button while `active`, before everything that listened earlier. */
export function useBackButton(active: boolean, onBack?: () => void) {
  const handler = useRef(onBack);
  handler.current = onBack;
  useEffect(() => {
    if (!active) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      handler.current?.();
      return true;
    });
    return () => subscription.remove();
  }, [active]);
}
