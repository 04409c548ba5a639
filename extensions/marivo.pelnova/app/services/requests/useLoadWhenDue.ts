import { useSelector, useStore } from 'react-redux';
import type { AppAction } from '~/extensions/trellik.state/app/AppDispatch';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import { shouldRefresh } from '~/platform/resource-store';
import { useWhileInFront } from '../useWhileInFront';

/**
 * Loads data that is due: at once while its screen is in front, else when the member comes back to
 * it, which also gives a failed load another chance. Not while `isWanted` is false: in a tab that
 * is not shown, or while somebody else decides on the first load.
 */
export function useLoadWhenDue(
  select: (state: unknown) => unknown,
  load: () => AppAction,
  isWanted = true,
) {
  const dispatch = useAppDispatch();
  const store = useStore();
  const isDue = useSelector((state) => shouldRefresh(select(state)));

  useWhileInFront(
    (isVisit) => {
      if (!isWanted) return;
      const task = afterInteractions(() => {
        // Another component of the screen may have asked for the same data since.
        if (shouldRefresh(select(store.getState()), isVisit)) dispatch(load());
      });
      return () => task.cancel();
    },
    [isWanted, isDue],
  );
}
