/*
 * Takes the splash away first, then calls `goOnAfterErrors`.
 */
import { goOnAfterErrors } from '~/platform/device/errors';
import { hideSplash } from '~/platform/device/splash';

/** Uncovers the first screen. */
export const openInitialScreen = () => {
  hideSplash();
  goOnAfterErrors();
};
