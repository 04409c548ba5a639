import { mayRestart } from '~/extensions/trellik.application/app/services/holdRestart';
import { restartApp } from '~/extensions/trellik.application/app/state/actions';
import { getStore } from '~/extensions/trellik.state/app/store';
import { untilAlertsAreAnswered } from '~/platform/device/alerts';
import { checkForUpdate, downloadUpdate, notifyAppReady } from '~/platform/device/updates';

/** The service that replaces the app's script without a new store release. */
export const codePush = {
  notifyAppReady,
  checkForUpdate,
  /** The next start runs what was downloaded. */
  downloadUpdate,
  async installNow() {
    // The answer to an alert below the question may order something; then the next start will do.
    await untilAlertsAreAnswered(Number.POSITIVE_INFINITY);
    if (mayRestart()) getStore()?.dispatch(restartApp());
  },
};
