import { useState } from 'react';
import { useComeback } from '../useComeback';

const SHORTEST_PAUSE = 1000;
const LONGEST_PAUSE = 5 * 60_000;

/**
 * Counts the tries to load an address: after a failure the next one is due when the member or the
 * internet comes back. Each failure doubles the pause, so that dead addresses are left alone.
 */
export function useTries(address: unknown) {
  const [failure, setFailure] = useState<{ address: unknown; time: number }>();
  const [attempt, setAttempt] = useState(0);

  useComeback(
    () => {
      const pause = Math.min(SHORTEST_PAUSE * 2 ** attempt, LONGEST_PAUSE);
      if (!failure || Date.now() - failure.time < pause) return;
      setFailure(undefined);
      setAttempt(attempt + 1);
    },
    failure !== undefined && failure.address === address,
  );
  return { attempt, fail: () => setFailure({ address, time: Date.now() }) };
}
