import type { HostInstance } from 'react-native';

/** Puts a modal that has just opened above those that were open. The systems of phones do so. */
export const raiseModal = (_modal: HostInstance): void => {};
