import { recheckNetwork } from '~/extensions/marivo.pelnova/app/state/actions';
import { getIsInternetAvailable } from '~/extensions/marivo.pelnova/app/state/selectors';
import { closeModal } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import { getCurrentRoute } from '~/extensions/trellik.navigation/app/services/navigation';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { loadWhatIsMissing, repeatFailedLoads } from './repeatFailedLoads';
import { hasStartSettled } from './startState';

/** Takes an app that has started offline online, if there is a network, and loads what it missed. */
export async function endOfflineMode(dispatch: AppDispatch, getState: () => object) {
  const isOffline = () => getIsInternetAvailable(getState()) !== true;
  if (!hasStartSettled() || !isOffline()) return;
  try {
    await recheckNetwork();
  } catch {
    return; // The next return of the member or the network asks again.
  }
  if (isOffline()) return;
  if (getCurrentRoute()?.name === 'marivo.pelnova.OfflineModeScreen') closeModal();
  loadWhatIsMissing(dispatch, getState);
  repeatFailedLoads(dispatch, getState);
}
