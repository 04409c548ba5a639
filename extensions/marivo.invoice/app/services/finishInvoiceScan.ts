import { StackActions } from '@react-navigation/native';
import { NAV_APP_SCREENS_STACK } from '~/extensions/marivo.auth/app/const';
import { performReload } from '~/extensions/marivo.loyalty/app/shared/performReload';
import { hasScreen } from '~/extensions/marivo.pelnova/app/services/screens';
import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { goBackTo } from '~/extensions/trellik.navigation/app/services/navigation';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { getStore } from '~/extensions/trellik.state/app/store';
import { ext } from '../const';
import { fetchArchivedReceipts } from '../state/receipts';

/** Leaves the photo screens: to the archive, the receipts' start, or where the member came from. */
export function finishInvoiceScan(navigation: any, isOpenInNavStack = false, reload = false) {
  const { getState } = getStore()!;
  const dispatch = getStore()!.dispatch as AppDispatch;
  if (reload) dispatch(performReload()).catch(() => undefined);

  const routes: { name: string }[] = navigation.getState().routes;
  if (routes.some(({ name }) => name === ext('ReceiptArchiveListScreen'))) {
    dispatch(fetchArchivedReceipts());
    goBackTo(navigation, ext('ReceiptArchiveListScreen'));
  } else if (hasScreen(getState(), ext('InvoiceStartScreen'))) {
    goBackTo(navigation, ext('InvoiceStartScreen'));
  } else if (isOpenInNavStack) {
    NavigationStacks.closeStack(NAV_APP_SCREENS_STACK);
  } else {
    navigation.dispatch(StackActions.popToTop());
  }
}
