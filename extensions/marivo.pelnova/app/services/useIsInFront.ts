/*
 * Gives a component a live yes or no on being seen, drawing it again only when that answer
 * changes. App state and navigation events merely prompt a new look.
 */
import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';
import { AppState } from '~/platform/device/system';

/** Whether the member sees the component's screen: it is in front, and so is the app. */
export function useIsInFront() {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (notify: () => void) => {
      const subscription = AppState.addEventListener('change', notify);
      const removals = (['focus', 'blur'] as const).map((event) =>
        navigation?.addListener(event, notify),
      );
      return () => {
        subscription.remove();
        for (const remove of removals) remove?.();
      };
    },
    [navigation],
  );
  // Only 'background' counts as away, so an inactive app is still in front. Without a navigator
  // around it, the app's state decides alone.
  return useSyncExternalStore(
    subscribe,
    () => AppState.currentState !== 'background' && (navigation?.isFocused() ?? true),
  );
}
