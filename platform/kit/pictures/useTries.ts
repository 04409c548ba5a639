import { useEffect, useState } from 'react';
import { useComeback } from '../useComeback';

const SHORTEST_PAUSE = 1000;
const LONGEST_PAUSE = 5 * 60_000;
/** Without a comeback: what is always in view, such as the tabs, has none. */
const SHORTEST_WAIT = 30_000;

/**
 * Counts the tries to load an address: after a failure the next one is due when the member or the
 * internet comes back, and after a while at the latest. Each failure doubles the pause, so that
 * dead addresses are left alone.
 */
export function useTries(address: unknown) {
  const [failure, setFailure] = useState<{ address: unknown; time: number }>();
  const [attempt, setAttempt] = useState(0);

  const pause = Math.min(SHORTEST_PAUSE * 2 ** attempt, LONGEST_PAUSE);
  const tryAgain = () => {
    if (!failure || performance.now() - failure.time < pause) return;
    setFailure(undefined);
    setAttempt(attempt + 1);
  };
  const hasFailed = failure !== undefined && failure.address === address;
  useComeback(tryAgain, hasFailed);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each failure waits once
  useEffect(() => {
    if (!hasFailed) return;
    const timer = setTimeout(tryAgain, Math.max(pause, SHORTEST_WAIT));
    return () => clearTimeout(timer);
  }, [failure, hasFailed]);
  return { attempt, fail: () => setFailure({ address, time: performance.now() }) };
}
