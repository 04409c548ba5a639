import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getErrorMessage } from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import { useLoadWhenDue } from '~/extensions/marivo.pelnova/app/services/requests/useLoadWhenDue';
import { useRecovery } from '~/extensions/trellik.application/app/services/useRecovery';
import type { AppAction, AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import { isBusy, isError, shouldRefresh } from '~/platform/resource-store';
import { errorMessages } from './errorTexts';

/**
 * Loads what a screen shows whenever it is due, and when the member asks for it. By itself never
 * while `isWanted` is false. Holds the text of a failure until the next try.
 */
export function useLoad(
  select: (state: unknown) => unknown,
  load: () => AppAction,
  isWanted = true,
) {
  const dispatch = useAppDispatch();
  const resource = useSelector(select);
  const [isWaiting, setWaiting] = useState(false);
  const [errorMessage, setErrorMessage] = useState('');

  const loadAndTell = () => async (send: AppDispatch) => {
    setErrorMessage('');
    try {
      await send(load());
    } catch (failure) {
      setErrorMessage(getErrorMessage(failure, errorMessages));
    }
    setWaiting(false);
  };
  const reload = () => {
    setWaiting(true);
    afterInteractions(() => dispatch(loadAndTell()));
  };

  useLoadWhenDue(select, loadAndTell, isWanted);
  useRecovery(reload, isWanted && isError(resource) && errorMessage !== '');

  return {
    isLoading: isWaiting || isBusy(resource) || (isWanted && shouldRefresh(resource)),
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
