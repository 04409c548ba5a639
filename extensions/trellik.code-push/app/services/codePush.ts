import { checkForUpdate, downloadUpdate, notifyAppReady } from '~/platform/device/updates';
import { restartApp } from '~/platform/persistence';

/** The service that replaces the app's script without a new store release. */
export const codePush = {
  notifyAppReady,
  checkForUpdate,
  /** The next start runs what was downloaded. */
  downloadUpdate,
  installNow: restartApp,
};
