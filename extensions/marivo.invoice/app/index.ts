import { registerDataSource } from '~/extensions/marivo.loyalty/app/services/dataSources';
import { registerUiComponent } from '~/extensions/marivo.loyalty/app/services/uiComponents';
import { DigitalReceiptListItem } from './components/DigitalReceiptListItem';
import { InvoiceStartScreen } from './screens/InvoiceStartScreen';
import { InvoiceSubmitScreen } from './screens/InvoiceSubmitScreen';
import { ReceiptArchiveListScreen } from './screens/ReceiptArchiveListScreen';
import { ReceiptDetailsScreen } from './screens/ReceiptDetailsScreen';
import { RksvScanScreen } from './screens/RksvScanScreen';
import { ScanInvoiceScreen } from './screens/ScanInvoiceScreen';
import { fetchDigitalReceipts, getDigitalReceipts } from './state/receipts';
import { de } from './translations/de';
import { en } from './translations/en';

export { appDidMount } from './lifecycle';
export { fetchArchivedReceipts, getArchivedReceipts } from './state/receipts';
export { reducer } from './state/reducer';

export const screens = {
  ScanInvoiceScreen,
  InvoiceSubmitScreen,
  InvoiceStartScreen,
  RksvScanScreen,
  ReceiptArchiveListScreen,
  ReceiptDetailsScreen,
};
export const trellik = { i18n: { translations: { de, en } } };

registerDataSource('DIGITAL_RECEIPTS', { get: getDigitalReceipts, fetch: fetchDigitalReceipts });
registerUiComponent('DigitalReceiptListItem', DigitalReceiptListItem);
