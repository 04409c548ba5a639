import { getIsInternetAvailable } from '~/extensions/marivo.pelnova/app/state/selectors';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { fetchAppSettings, fetchExtensionSettings } from '../services/loads';
import {
  getAppSettings,
  getPelnaSettings,
  getUser,
  isAuthenticated,
  isUserValid,
} from '../state/selectors';
import { refreshUser } from './refreshUser';
import { hasSessionAlert } from './startState';

const REPEAT_DELAY = 10_000;

function loadWhatIsMissing(dispatch: AppDispatch, getState: () => object): Promise<unknown>[] {
  const state = getState();
  return [
    ...(getAppSettings(state) ? [] : [dispatch(fetchAppSettings())]),
    ...(getPelnaSettings(state) ? [] : [dispatch(fetchExtensionSettings())]),
    ...(isAuthenticated(state) && !isUserValid(getUser(state))
      ? [refreshUser(dispatch, getState, false)]
      : []),
  ];
}

/**
 * After a start on which the backend has failed, it is asked again until the app has what its
 * screens wait for. Without a network nothing will come.
 */
export function repeatFailedLoads(dispatch: AppDispatch, getState: () => object) {
  setTimeout(() => {
    if (getIsInternetAvailable(getState()) !== true || hasSessionAlert()) return;
    const loads = loadWhatIsMissing(dispatch, getState);
    for (const load of loads) load.catch(() => undefined);
    if (loads.length > 0) repeatFailedLoads(dispatch, getState);
  }, REPEAT_DELAY);
}
