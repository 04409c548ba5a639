import { useCallback, useRef, useState } from 'react';
import { LENGTH_OF_A_DOUBLE_PRESS } from '~/platform/device/double-press';

/** Seconds in which a second press belongs to the first, however quick the job was. */
export const DOUBLE_PRESS = LENGTH_OF_A_DOUBLE_PRESS / 1000;

/** Runs one job at a time: what is asked for meanwhile is left out, so that a press counts once. */
export function useSingleRun() {
  const [isRunning, setIsRunning] = useState(false);
  // A second press may come before the first has drawn anything.
  const isTaken = useRef(false);

  const run = useCallback(async (job: () => Promise<unknown>) => {
    if (isTaken.current) return;
    isTaken.current = true;
    setIsRunning(true);
    try {
      await job();
    } finally {
      isTaken.current = false;
      setIsRunning(false);
    }
  }, []);
  return { isRunning, run };
}
