export { InvoiceStartScreen } from './InvoiceStartScreen';
export { InvoiceSubmitScreen } from './InvoiceSubmitScreen';
export { ReceiptArchiveListScreen } from './ReceiptArchiveListScreen';
export { ReceiptDetailsScreen } from './ReceiptDetailsScreen';
export { RksvScanScreen } from './RksvScanScreen';
export { ScanInvoiceScreen } from './ScanInvoiceScreen';
