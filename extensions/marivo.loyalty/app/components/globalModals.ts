/** Opened through the app's queue of modals, under these names. */
export { CongratsModal } from './CongratsModal';
export { FacebookPostingModal } from './FacebookPostingModal';
export { ReceiptArchiveModal } from './ReceiptArchiveModal';
