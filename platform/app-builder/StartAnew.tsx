import { useEffect, useState } from 'react';
import { showAlertsAgain, untilAlertsAreAnswered } from '~/platform/device/alerts';
import { inTime } from '~/platform/device/in-time';
import { untilActive } from '~/platform/device/until-active';
import { restartApp } from '~/platform/persistence';
import { waitForHeldWork } from './holdStart';

/** Milliseconds for which the member waits for held work: some of it may never end. */
const LONGEST_HOLD = 10_000;

/**
 * In place of a second start: extensions start once, so the script does it anew. Not before the
 * earlier roots have ended, or the system would draw them again as well.
 */
export function StartAnew({ earlier }: { earlier: Promise<void>[] }) {
  const [, setFailed] = useState(false);

  useEffect(() => {
    let isOpen = true;
    Promise.all(earlier)
      .then(showAlertsAgain)
      // Android restarts nothing for an app that it doesn't show.
      .then(untilActive)
      .then(() => inTime(waitForHeldWork(), LONGEST_HOLD).catch(() => undefined))
      .then(() => untilAlertsAreAnswered())
      .then(() => (isOpen ? restartApp() : undefined))
      .catch((error) =>
        // Thrown while rendering, so that the boundary shows it.
        setFailed(() => {
          throw error;
        }),
      );
    return () => {
      isOpen = false;
    };
  }, [earlier]);

  return null;
}
