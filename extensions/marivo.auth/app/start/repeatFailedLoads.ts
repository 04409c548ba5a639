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

/** Asks once more for what the screens wait for; tells whether something was missing. */
export function loadWhatIsMissing(dispatch: AppDispatch, getState: () => object) {
  const state = getState();
  const loads = [
    ...(getAppSettings(state) ? [] : [dispatch(fetchAppSettings())]),
    ...(getPelnaSettings(state) ? [] : [dispatch(fetchExtensionSettings())]),
    ...(isAuthenticated(state) && !isUserValid(getUser(state))
      ? [refreshUser(dispatch, getState, false)]
      : []),
  ];
  // The state tells of the failures.
  for (const load of loads) load.catch(() => undefined);
  return loads.length > 0;
}

/**
 * After a start on which the backend has failed, it is asked again until the app has what its
 * screens wait for. Without a network nothing will come.
 */
export function repeatFailedLoads(dispatch: AppDispatch, getState: () => object) {
  setTimeout(() => {
    if (getIsInternetAvailable(getState()) !== true || hasSessionAlert()) return;
    if (loadWhatIsMissing(dispatch, getState)) repeatFailedLoads(dispatch, getState);
  }, REPEAT_DELAY);
}
