import type { RefObject } from 'react';
import type { View } from 'react-native';

/** For the `ref` of a view. Only browsers send a click after a drag. */
export const useClickBlock = (
  _isBlocked: RefObject<boolean>,
): ((view: View | null) => void) | undefined => undefined;
