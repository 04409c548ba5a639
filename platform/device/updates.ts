import { reloadAppAsync } from 'expo';
import { checkForUpdateAsync, fetchUpdateAsync, isEnabled, reloadAsync } from 'expo-updates';

let isDownloaded = false;

/** Nothing to tell: after a crash at its start a new script is dropped by the package itself. */
export const notifyAppReady = async (): Promise<void> => {};

/** Whether the update server has a newer script bundle than the running one. */
export const checkForUpdate = async (): Promise<boolean> =>
  isEnabled && (await checkForUpdateAsync()).isAvailable;

/** Fetches the newer bundle and checks its signature; the next start runs it. */
export async function downloadUpdate(): Promise<void> {
  const { isNew } = await fetchUpdateAsync();
  isDownloaded ||= isNew;
}

/** Starts the app anew: fresh module memory, and a downloaded update if there is one. */
export const reload = (): Promise<void> =>
  isDownloaded ? reloadAsync() : reloadAppAsync('The app restarts itself');
