import { hasNetwork } from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';
import { recheckNetwork } from '~/extensions/marivo.pelnova/app/state/actions';
import { getIsInternetAvailable } from '~/extensions/marivo.pelnova/app/state/selectors';
import { closeModal } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import { getCurrentRoute } from '~/extensions/trellik.navigation/app/services/navigation';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { loadWhatIsMissing, repeatFailedLoads } from './repeatFailedLoads';
import { hasStartSettled } from './startState';

async function goOnline(dispatch: AppDispatch, getState: () => object) {
  const isOffline = () => getIsInternetAvailable(getState()) !== true;
  if (!hasStartSettled() || !isOffline() || !(await hasNetwork())) return;
  // The first screen decides by these loads whether the app is open, and what the account lacks.
  await loadWhatIsMissing(dispatch, getState);
  try {
    await recheckNetwork();
  } catch {
    return; // The next return of the member or the network asks again.
  }
  if (isOffline()) return;
  if (getCurrentRoute()?.name === 'marivo.pelnova.OfflineModeScreen') closeModal();
  repeatFailedLoads(dispatch, getState);
}

let running: Promise<void> | undefined;

/**
 * Takes an app that has started offline online as soon as there is a network. Member and network
 * often come back together: a second run would find all loads under way and not wait for them.
 */
export function endOfflineMode(dispatch: AppDispatch, getState: () => object) {
  running ??= goOnline(dispatch, getState).finally(() => {
    running = undefined;
  });
  return running;
}
