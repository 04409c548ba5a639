import { reloadAppAsync } from 'expo';
import { checkForUpdateAsync, fetchUpdateAsync, reloadAsync } from 'expo-updates';

let isDownloaded = false;

/** Whether the update server has a newer script bundle than the running one. */
export const checkForUpdate = async (): Promise<boolean> =>
  (await checkForUpdateAsync()).isAvailable;

/** Fetches the newer bundle and checks its signature; the next start runs it. */
export async function downloadUpdate(): Promise<void> {
  const { isNew } = await fetchUpdateAsync();
  isDownloaded ||= isNew;
}

/** Starts the app anew: fresh module memory, and a downloaded update if there is one. */
export const reload = (): Promise<void> =>
  isDownloaded ? reloadAsync() : reloadAppAsync('The app restarts itself');
