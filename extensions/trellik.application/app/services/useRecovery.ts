import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import { AppState } from '~/platform/device/system';

const PAUSE = 30_000;

/**
 * Tries again by itself what has failed, as long as the failure is in view: when the member comes
 * back to the screen or to the app, and now and then while they wait.
 */
export function useRecovery(retry: () => void, isNeeded = true) {
  const navigation = useContext(NavigationContext);
  const latest = useRef(retry);
  latest.current = retry;

  useEffect(() => {
    if (!isNeeded) return;
    const tryAgain = () => {
      const isInFront = AppState.currentState !== 'background' && navigation?.isFocused() !== false;
      if (isInFront) latest.current();
    };
    let wasLeft = false;
    const leave = () => {
      wasLeft = true;
    };
    const comeBack = () => {
      if (wasLeft) tryAgain();
      wasLeft = false;
    };
    const timer = setInterval(tryAgain, PAUSE);
    const app = AppState.addEventListener('change', (state) =>
      state === 'active' ? comeBack() : leave(),
    );
    const stops = [
      navigation?.addListener('blur', leave),
      navigation?.addListener('focus', comeBack),
    ];
    return () => {
      clearInterval(timer);
      app?.remove();
      for (const stop of stops) stop?.();
    };
  }, [navigation, isNeeded]);
}
