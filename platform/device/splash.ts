import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** Keeps the native splash screen up until `hideSplash`. Call it while loading. */
export const holdSplash = async (): Promise<void> => {
  await preventAutoHideAsync();
};
export const hideSplash = (): Promise<void> => hideAsync();
