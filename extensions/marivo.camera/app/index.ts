/*
 * Gathers what other extensions can use of the camera: its views, its screen, the functions that
 * open the scanner, and the texts.
 */
import { de } from './translations/de';
import { en } from './translations/en';

export { CameraView, DETECTOR_TYPES } from '~/platform/device/camera';
export { PelnaCamera } from './components/PelnaCamera';
export { QRCodeScanner } from './components/QRCodeScanner';
export * as screens from './screens';
export { navigateToQRCodeScannerScreen, scanQRCode } from './services/scanQRCode';

export const trellik = { i18n: { translations: { de, en } } };
