import { useEffect, useRef, useState } from 'react';
import { hasPermission } from '~/platform/device/push';
import { AppState } from '~/platform/device/system';

/**
 * Whether the member gets push messages; nothing until that is known. The answer may change in
 * the system's settings, so it is asked for again when the member comes back.
 */
export function usePushPermission(onAnswer?: (isGranted: boolean) => void): boolean | undefined {
  const [isGranted, setGranted] = useState<boolean>();
  const report = useRef(onAnswer);
  report.current = onAnswer;
  useEffect(() => {
    let isMounted = true;
    let state = AppState.currentState;
    const ask = async () => {
      const answer = (await hasPermission()) === true;
      if (!isMounted) return;
      setGranted(answer);
      report.current?.(answer);
    };
    ask();
    const subscription = AppState.addEventListener('change', (next) => {
      if (next === 'active' && state !== 'active') ask();
      state = next;
    });
    return () => {
      isMounted = false;
      subscription.remove();
    };
  }, []);
  return isGranted;
}
