import { useCallback, useRef } from 'react';
import type { AppAction } from '~/extensions/trellik.state/app/AppDispatch';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import { useSingleRun } from '../useSingleRun';

/** Pull to refresh for a list: the sign turns only for what the member has asked for. */
export function useRefresh(load: () => AppAction) {
  const dispatch = useAppDispatch();
  const { isRunning, run } = useSingleRun();
  const latest = useRef(load);
  latest.current = load;

  const onRefresh = useCallback(() => {
    const reload = () =>
      new Promise<void>((resolve) => {
        const end = () => resolve();
        // The list tells of a failure.
        afterInteractions(() => Promise.resolve(dispatch(latest.current())).then(end, end));
      });
    run(reload);
  }, [dispatch, run]);
  return { refreshing: isRunning, onRefresh };
}
