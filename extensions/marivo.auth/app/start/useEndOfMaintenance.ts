import { leaveScreen } from '~/extensions/trellik.navigation/app/services/leaveScreen';
import { closeModal } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import type { Navigation } from '~/extensions/trellik.navigation/app/types';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { useComeback } from '~/platform/kit';
import { isMaintenanceDue } from '../guard/handleModalScreens';
import { loadSettings } from './startWork';

const isMaintenanceOver = async (dispatch: AppDispatch, getState: () => object) => {
  try {
    await loadSettings(dispatch, getState);
    return !isMaintenanceDue(getState());
  } catch {
    return false;
  }
};

/** Asks for the settings again when the member comes back, and opens the app if they allow it. */
export function useEndOfMaintenance(navigation: Navigation) {
  const dispatch = useAppDispatch();
  useComeback(async () => {
    if (await dispatch(isMaintenanceOver)) leaveScreen(navigation, closeModal);
  });
}
