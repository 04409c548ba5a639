/*
 * Connects the receipts with the app: it passes on screens, texts, reducer and start hook, and
 * registers the digital receipts with the loyalty extension's lists.
 */
import { registerDataSource } from '~/extensions/marivo.loyalty/app/configured/list/dataSources';
import { registerUiComponent } from '~/extensions/marivo.loyalty/app/configured/uiComponents';
import { DigitalReceiptListItem } from './components/DigitalReceiptListItem';
import { fetchDigitalReceipts, getDigitalReceipts } from './state/receipts';
import { de } from './translations/de';
import { en } from './translations/en';

export { appDidMount } from './lifecycle';
export * as screens from './screens';
export { fetchArchivedReceipts, getArchivedReceipts } from './state/receipts';
export { reducer } from './state/reducer';

export const trellik = { i18n: { translations: { de, en } } };

// Both registrations happen on import, and configured lists find the source and its row by these
// names.
registerDataSource('DIGITAL_RECEIPTS', { get: getDigitalReceipts, fetch: fetchDigitalReceipts });
registerUiComponent('DigitalReceiptListItem', DigitalReceiptListItem);
