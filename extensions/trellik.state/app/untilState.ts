import { getStore } from './store';

/** Resolves as soon as the state is as asked for: at once, or after the action that makes it so. */
export function untilState(isReached: (state: unknown) => boolean): Promise<void> {
  const store = getStore()!;
  return new Promise((resolve) => {
    if (isReached(store.getState())) {
      resolve();
      return;
    }
    const unsubscribe = store.subscribe(() => {
      if (!isReached(store.getState())) return;
      unsubscribe();
      resolve();
    });
  });
}
