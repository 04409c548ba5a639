import { AsyncStorageUtils } from './AsyncStorageUtils';

export const delay = (seconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, seconds * 1000));

/** Runs the callback unless it has run under this key before, in any run of the app. */
export async function executeOnce(key: string, callback: () => unknown) {
  if (String(await AsyncStorageUtils.getItem(key)) === '1') return;
  AsyncStorageUtils.setItem(key, '1');
  callback();
}
