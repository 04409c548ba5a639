/** Opened through the app's queue of modals, under these names. */
export { CongratsModal } from './collecting/CongratsModal';
export { FacebookPostingModal } from './collecting/FacebookPostingModal';
export { ReceiptArchiveModal } from './collecting/ReceiptArchiveModal';
