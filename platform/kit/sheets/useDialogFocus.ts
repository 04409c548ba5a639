import type { Ref } from 'react';
import type { View } from 'react-native';

/**
 * For the view around a layer that lies inside its screen: while it is open, the keyboard and the
 * screen reader stay in it, and Escape closes it. Phones have no such keys.
 */
export const useDialogFocus = (_isOpen: boolean, _close: () => void): Ref<View> | undefined =>
  undefined;
