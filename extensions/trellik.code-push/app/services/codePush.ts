import { restartApp } from '~/extensions/trellik.application/app/state/actions';
import { getStore } from '~/extensions/trellik.state/app/store';
import { checkForUpdate, downloadUpdate, notifyAppReady } from '~/platform/device/updates';

/** The service that replaces the app's script without a new store release. */
export const codePush = {
  notifyAppReady,
  checkForUpdate,
  /** The next start runs what was downloaded. */
  downloadUpdate,
  installNow: () => getStore()?.dispatch(restartApp()),
};
