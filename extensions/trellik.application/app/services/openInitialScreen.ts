import { hideSplash } from '~/platform/device/splash';

/** Uncovers the first screen. */
export const openInitialScreen = () => {
  hideSplash();
};
