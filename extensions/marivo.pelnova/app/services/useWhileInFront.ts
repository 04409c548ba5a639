import { NavigationContext } from '@react-navigation/native';
import { type DependencyList, useContext, useEffect, useRef } from 'react';
import { AppState } from '~/platform/device/system';

type End = (() => void) | undefined;

/**
 * An effect for the time in which the member sees the component's screen. It runs when screen or
 * app come to the front, and again when `deps` change meanwhile, which is no new visit; what it
 * returns runs before the next time and at the end. The component isn't drawn again for it.
 */
export function useWhileInFront(effect: (isVisit: boolean) => End | void, deps: DependencyList) {
  const navigation = useContext(NavigationContext);
  const latest = useRef(effect);
  latest.current = effect;
  const wasInFront = useRef(false);

  useEffect(() => {
    let end: End;
    const look = (hasChanged = false) => {
      const isInFront = AppState.currentState !== 'background' && navigation?.isFocused() !== false;
      if (!hasChanged && isInFront === wasInFront.current) return;
      end?.();
      end = (isInFront && latest.current(!wasInFront.current)) || undefined;
      wasInFront.current = isInFront;
    };
    look(true);
    const follow = () => look();
    const app = AppState.addEventListener('change', follow);
    const removals = (['focus', 'blur'] as const).map((event) =>
      navigation?.addListener(event, follow),
    );
    return () => {
      end?.();
      app.remove();
      for (const remove of removals) remove?.();
    };
  }, [navigation, ...deps]);
}
