import { useState } from 'react';
import { getErrorMessage } from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import { useLoadWhenDue } from '~/extensions/marivo.pelnova/app/services/requests/useLoadWhenDue';
import { useRecovery } from '~/extensions/trellik.application/app/services/useRecovery';
import type { AppAction } from '~/extensions/trellik.state/app/AppDispatch';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import { useOnOpen } from '~/platform/kit';
import { isBusy, isError, isInitialized, shouldRefresh } from '~/platform/resource-store';
import { errorMessages } from './errorTexts';

/**
 * Loads what a screen shows, once the screen stands still: at first only when it is due, later
 * when the member asks for it. Holds the text of a failure until the next try.
 */
export function useLoad(
  resource: unknown,
  load: () => AppAction,
  isDueNow = shouldRefresh(resource),
) {
  const dispatch = useAppDispatch();
  const [isDue] = useState(isDueNow);
  const [isWaiting, setWaiting] = useState(isDue);
  const [errorMessage, setErrorMessage] = useState('');

  const reload = () => {
    setErrorMessage('');
    setWaiting(true);
    afterInteractions(async () => {
      try {
        await dispatch(load());
      } catch (failure) {
        setErrorMessage(getErrorMessage(failure, errorMessages));
      }
      setWaiting(false);
    });
  };
  useOnOpen(() => {
    if (isDue) reload();
  });

  // What becomes due later, such as a poll that may be answered again, comes with the next visit.
  useLoadWhenDue(() => resource, load, isInitialized(resource) && !isWaiting);

  useRecovery(reload, isError(resource) && errorMessage !== '');

  return {
    isLoading: isWaiting || isBusy(resource),
    // Another screen may have loaded it since.
    errorMessage: isError(resource) ? errorMessage : '',
    reload,
  };
}

/** True as soon as a load has ended under the eyes of the component, whoever started it. */
export function useHasReloaded(resource: unknown) {
  const busy = isBusy(resource);
  const [wasBusy, setWasBusy] = useState(busy);
  const [hasReloaded, setHasReloaded] = useState(false);
  if (wasBusy !== busy) {
    setWasBusy(busy);
    if (wasBusy) setHasReloaded(true);
  }
  return hasReloaded;
}
