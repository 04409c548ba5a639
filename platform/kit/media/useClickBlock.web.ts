import { type RefObject, useCallback } from 'react';

/** Keeps clicks from what is inside the view, as long as the flag is set. */
export function useClickBlock(isBlocked: RefObject<boolean>) {
  return useCallback(
    (view: unknown) => {
      (view as HTMLElement | null)?.addEventListener(
        'click',
        (event) => {
          if (isBlocked.current) event.stopPropagation();
        },
        true,
      );
    },
    [isBlocked],
  );
}
