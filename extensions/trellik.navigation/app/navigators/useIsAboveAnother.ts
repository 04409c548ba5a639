import { useNavigation, useRoute } from '@react-navigation/native';
import { createContext, useContext } from 'react';

/** What the stack around a stack has found out. */
export const AboveAnotherContext = createContext(false);

/**
 * Whether a screen lies below the stack that is being drawn, so that its first screen needs a way
 * back. The library looks for one in the next stack only.
 */
export function useIsAboveAnother(): boolean {
  const isOuterStackAbove = useContext(AboveAnotherContext);
  const { key } = useRoute();
  const { type, routes } = useNavigation().getState() ?? {};
  return isOuterStackAbove || (type === 'stack' && routes?.[0]?.key !== key);
}
