import { NavigationContext } from '@react-navigation/native';
import { type DependencyList, useContext, useEffect, useRef } from 'react';
import { AppState } from '~/platform/device/system';

type End = (() => void) | undefined;

/**
 * Runs `effect` when the member comes to see the component's screen, so that it is in front, and so
 * is the app; and when `deps` change while they see it, which is no new visit. What it returns runs
 * when that ends. Nothing is drawn for it: most screens look the same behind others.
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
