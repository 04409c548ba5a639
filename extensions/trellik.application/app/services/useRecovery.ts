import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import { AppState } from '~/platform/device/system';
import { useComeback } from '~/platform/kit';

const PAUSE = 30_000;

/**
 * Tries again by itself what has failed, as long as the failure is in view: when the member or the
 * internet comes back, and now and then while they wait.
 */
export function useRecovery(retry: () => void, isNeeded = true) {
  const navigation = useContext(NavigationContext);
  const tryInView = () => {
    const isInFront = AppState.currentState !== 'background' && navigation?.isFocused() !== false;
    if (isInFront) retry();
  };
  const latest = useRef(tryInView);
  latest.current = tryInView;
  useComeback(tryInView, isNeeded);

  useEffect(() => {
    if (!isNeeded) return;
    const timer = setInterval(() => latest.current(), PAUSE);
    return () => clearInterval(timer);
  }, [isNeeded]);
}
