import { recheckNetwork } from '~/extensions/marivo.pelnova/app/state/actions';
import {
  getIsInternetAvailable,
  getNetInfoStatus,
} from '~/extensions/marivo.pelnova/app/state/selectors';
import { restartApp } from '~/extensions/trellik.application/app/state/actions';
import { closeModal } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import { getCurrentRoute } from '~/extensions/trellik.navigation/app/services/navigation';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { loadWhatIsMissing, repeatFailedLoads } from './repeatFailedLoads';
import { hasStartSettled } from './startState';

const isOffline = (state: unknown) => getIsInternetAvailable(state) !== true;

/** Takes an app that has started offline online, if there is a network, and loads what it missed. */
export async function endOfflineMode(dispatch: AppDispatch, getState: () => object) {
  if (!isOffline(getState())) return;
  try {
    await recheckNetwork();
  } catch {
    return; // The next return of the member or the network asks again.
  }
  if (isOffline(getState())) return;
  if (getCurrentRoute()?.name === 'marivo.pelnova.OfflineModeScreen') closeModal();
  loadWhatIsMissing(dispatch, getState);
  repeatFailedLoads(dispatch, getState);
}

/** For the moment when the member or the network comes back to an app that has started offline. */
export function retryStart(dispatch: AppDispatch, getState: () => object) {
  if (!hasStartSettled() || !isOffline(getState())) return;
  // Requests that hang would hold up all later ones.
  if (getNetInfoStatus(getState())?.appStartTimedOut) dispatch(restartApp());
  else endOfflineMode(dispatch, getState);
}
