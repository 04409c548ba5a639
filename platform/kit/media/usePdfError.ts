import { useState } from 'react';
import { kitDefaults } from '../engine/kitDefaults';

/** Reports an error to the screen, or shows in the document's place that it could not be loaded. */
export function usePdfError(onError?: (error: Error) => void) {
  const [hasFailed, setHasFailed] = useState(false);
  /** Changes when the member wants to try again. */
  const [attempt, setAttempt] = useState(0);
  const report = (error: unknown) => {
    if (onError) onError(error instanceof Error ? error : new Error(String(error)));
    else setHasFailed(true);
  };
  const retry = () => {
    setHasFailed(false);
    setAttempt(attempt + 1);
  };
  return { report, hasFailed, notice: hasFailed && kitDefaults.renderFailedView?.(retry), attempt };
}
