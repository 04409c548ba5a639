/*
 * Puts two timers beside the app start: a hard limit of 13 seconds on iOS and 30 elsewhere, and an
 * offer to go offline after a delay from the settings. The promise resolves when one of them ends
 * the start. It can stay pending when the start settles by itself, so a caller should not wait for
 * it alone.
 */
import { offlineModeAlert } from '~/extensions/marivo.pelnova/app/state/actions';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { hideSplash } from '~/platform/device/splash';
import { os } from '~/platform/device/system';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import { getOfflineModeSettings, isAuthenticated } from '../state/selectors';
import { hasSessionAlert, hasStartSettled, settleStart } from './startState';

const getStartLimit = () => (os() === 'ios' ? 13_000 : 30_000);
const text = textsOf(ext('offlineAlert'));

function offerOfflineMode(confirm: () => void) {
  if (os() === 'ios') hideSplash();
  Alert.alert(
    text('title'),
    text('message'),
    [
      { text: text('confirmButtonText'), style: 'default', onPress: confirm },
      { text: text('cancelButtonText'), style: 'cancel' },
    ],
    { cancelable: false },
  );
}

/** Resolves when the start has run into its limit, or the member has gone offline before. */
export function limitStart(dispatch: AppDispatch, getState: () => object) {
  return new Promise<void>((resolve) => {
    const limit = setTimeout(async () => {
      if (await settleStart(true)) resolve();
    }, getStartLimit());

    const goOffline = async () => {
      // Cleared first, so that the limit can't run out while the start is being settled here.
      clearTimeout(limit);
      await settleStart(true);
      dispatch(offlineModeAlert());
      // Comes last, so that whoever waits continues after the offline action has been dispatched.
      resolve();
    };
    const { enabled, timeout } = getOfflineModeSettings(getState());
    if (!enabled) return;
    setTimeout(() => {
      // Asked when the timer fires, since the start may have settled or a session alert appeared
      // in the meantime.
      if (!isAuthenticated(getState()) || hasStartSettled() || hasSessionAlert()) return;
      offerOfflineMode(goOffline);
    }, timeout);
  });
}
