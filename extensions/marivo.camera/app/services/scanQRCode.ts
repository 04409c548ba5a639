import { closeModal, openInModal } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import type { BarcodeRead } from '../components/QRCodeScanner';
import { ext } from '../const';

type OnScanned = (read: BarcodeRead) => void;

const SCANNER = ext('QRCodeScannerScreen');

/** Opens the scanner; every read goes to the callback. */
export const navigateToQRCodeScannerScreen = (onQRCodeScanned: OnScanned) => () => {
  navigateTo(SCANNER, { onQRCodeScanned });
};

/** Scans one code in a modal screen. */
export const scanQRCode = (onQRCodeScanned: OnScanned) => () => {
  openInModal(SCANNER, {
    onQRCodeScanned(read: BarcodeRead) {
      onQRCodeScanned(read);
      closeModal();
    },
  });
};
