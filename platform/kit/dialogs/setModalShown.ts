import type { HostInstance } from 'react-native';

/**
 * Takes an open modal out of sight, with all that is in it, or brings it back. On Android the
 * system does so together with the screen around it.
 */
export const setModalShown = (_modal: HostInstance | null, _isShown: boolean): void => {};
