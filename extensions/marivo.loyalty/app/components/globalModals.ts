/** Opened through the app's queue of modals, under these names. */
export { CongratsModal } from './congrats/CongratsModal';
export { FacebookPostingModal } from './congrats/FacebookPostingModal';
export { ReceiptArchiveModal } from './congrats/ReceiptArchiveModal';
