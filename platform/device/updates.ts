import { reloadAppAsync } from 'expo';
import { checkForUpdateAsync, fetchUpdateAsync, isEnabled, reloadAsync } from 'expo-updates';
import AsyncStorage from '../device/storage';

const RELOAD_KEY = 'device:reload-time';
/** Milliseconds until the new run asks. */
const LONGEST_RELOAD = 30_000;

let isDownloaded = false;

/** Nothing to tell: after a crash at its start a new script is dropped by the package itself. */
export const notifyAppReady = async (): Promise<void> => {};

/** Whether the update server has a newer script bundle, or wants the store's one back. */
export async function checkForUpdate(): Promise<boolean> {
  if (!isEnabled) return false;
  const { isAvailable, isRollBackToEmbedded } = await checkForUpdateAsync();
  return isAvailable || isRollBackToEmbedded;
}

/** Fetches the newer bundle and checks its signature; the next start runs it. */
export async function downloadUpdate(): Promise<void> {
  const { isNew, isRollBackToEmbedded } = await fetchUpdateAsync();
  isDownloaded ||= isNew || isRollBackToEmbedded;
}

/** Starts the app anew: fresh module memory, and a downloaded update if there is one. */
export async function reload(): Promise<void> {
  if (isDownloaded) return reloadAsync();
  await AsyncStorage.setItem(RELOAD_KEY, String(Date.now())).catch(() => undefined);
  return reloadAppAsync('The app restarts itself');
}

/** Whether this run is such a start, with the same script as before. Tells it once. */
export async function wasReloaded(): Promise<boolean> {
  const time = await AsyncStorage.getItem(RELOAD_KEY).catch(() => null);
  if (time === null) return false;
  AsyncStorage.removeItem(RELOAD_KEY).catch(() => undefined);
  return Math.abs(Date.now() - Number(time)) < LONGEST_RELOAD;
}
