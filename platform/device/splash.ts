import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

let end = () => {};

/** Resolves with the first `hideSplash`. */
export const splashEnd = new Promise<void>((resolve) => {
  end = resolve;
});

/** Keeps the native splash screen up until `hideSplash`. Call it while loading. */
export const holdSplash = async (): Promise<void> => {
  await preventAutoHideAsync();
};
export const hideSplash = (): Promise<void> => {
  end();
  return hideAsync();
};
