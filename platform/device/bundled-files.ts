import { os } from '../device/system';

/** The address of a file that ships with the app, for a web view. */
export const getBundledFile = (name: string): string =>
  os() === 'android' ? `file:///android_asset/${name}` : `./${name}`;
