import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { ext } from '../const';

type PhotoScreen = 'RksvScanScreen' | 'ScanInvoiceScreen' | 'InvoiceSubmitScreen';

/** Each photo gets screens of its own: below may lie one that isn't sent yet. */
export const openPhotoScreen = (screen: PhotoScreen, params: object = {}) =>
  navigateTo(ext(screen), { ...params }, { pop: false });
