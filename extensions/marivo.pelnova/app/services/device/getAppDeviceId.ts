import AsyncStorage from '~/platform/device/storage';
import { randomUUID } from '~/platform/device/uuid';

const STORAGE_KEY = 'app_device_id';

let reading: Promise<string> | undefined;
/** Of a phone whose storage is full: it holds for the run. */
let unstored: string | undefined;

async function readOrCreate() {
  const stored = await AsyncStorage.getItem(STORAGE_KEY);
  if (stored) return stored;
  const id = unstored ?? randomUUID();
  try {
    await AsyncStorage.setItem(STORAGE_KEY, id);
    unstored = undefined;
  } catch (error) {
    console.warn('The id of this installation could not be stored', error);
    unstored = id;
  }
  return id;
}

/** An id of this installation, which outlives logouts. */
export function getAppDeviceId(): Promise<string> {
  // Shared, or two first calls would send two ids.
  reading ??= readOrCreate().finally(() => {
    reading = undefined;
  });
  return reading;
}
