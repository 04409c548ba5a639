import type { Store } from 'redux';
import { untilAlertsAreAnswered } from '~/platform/device/alerts';
import { getTimeZone } from '~/platform/device/locale';
import { AppState } from '~/platform/device/system';
import { ACTIVE_APP_STATE } from '../const';
import { restartApp } from '../state/actions';
import { mayRestart } from './holdRestart';

/** Milliseconds. After that long phones may have ended the app themselves: nothing is lost with a restart. */
const LONG_ABSENCE = 30 * 60_000;

const pad = (value: number) => String(value).padStart(2, '0');

/** Neighbouring countries have zones of their own, most with the same time. */
function isOtherTime(timeZone: string) {
  const now = new Date();
  const there = now.toLocaleTimeString('en-GB', { timeZone, hour: '2-digit', minute: '2-digit' });
  return there !== `${pad(now.getHours())}:${pad(now.getMinutes())}`;
}

/**
 * Phones' script engine keeps the time zone of its start. After a journey the app starts anew when
 * the member is back in it. Returns what ends that.
 */
export function followTimeZone({ dispatch }: Store): () => void {
  const present = getTimeZone();
  const isElsewhere = () => {
    const timeZone = getTimeZone();
    return timeZone ? timeZone !== present && isOtherTime(timeZone) : false;
  };
  let leftAt: number | undefined;
  let isWaiting = false;
  const subscription = AppState.addEventListener('change', async (state) => {
    if (state !== ACTIVE_APP_STATE) {
      leftAt ??= Date.now();
      return;
    }
    const absence = Date.now() - (leftAt ?? Date.now());
    leftAt = undefined;
    if (absence < LONG_ABSENCE || isWaiting || !isElsewhere()) return;
    // The answer may order something, and come after the next journey.
    isWaiting = true;
    await untilAlertsAreAnswered(Number.POSITIVE_INFINITY);
    isWaiting = false;
    if (mayRestart() && isElsewhere()) dispatch(restartApp());
  });
  return () => subscription.remove();
}
