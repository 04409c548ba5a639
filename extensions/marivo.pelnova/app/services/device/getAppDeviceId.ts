import AsyncStorage from '~/platform/device/storage';
import { randomUUID } from '~/platform/device/uuid';

const STORAGE_KEY = 'app_device_id';

let reading: Promise<string> | undefined;

async function readOrCreate() {
  const stored = await AsyncStorage.getItem(STORAGE_KEY);
  if (stored) return stored;
  const id = randomUUID();
  await AsyncStorage.setItem(STORAGE_KEY, id);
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
