/**
 * Nothing is held in a browser, so whoever awaits `splashEnd` goes on at once.
 */
export const splashEnd = Promise.resolve();
export const holdSplash = async () => {};
export const hideSplash = async () => {};
