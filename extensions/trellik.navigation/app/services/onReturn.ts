import type { Navigation } from '../types';

/**
 * Calls back each time that the member comes back to a screen; what opens from a header may have
 * none. Gives what ends it.
 */
export function onReturn(
  navigation: Pick<Navigation, 'addListener' | 'isFocused'> | undefined,
  callback: () => void,
) {
  // What is drawn behind others has not been seen yet.
  let wasLeft = navigation?.isFocused?.() === false;
  const stopBlur = navigation?.addListener('blur', () => {
    wasLeft = true;
  });
  const stopFocus = navigation?.addListener('focus', () => {
    // The first time is no return: the screen has just begun to load.
    if (wasLeft) callback();
    wasLeft = false;
  });
  return () => {
    stopBlur?.();
    stopFocus?.();
  };
}
