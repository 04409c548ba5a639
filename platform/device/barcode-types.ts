import type { BarcodeType } from 'expo-camera';

export type { BarcodeType } from 'expo-camera';

/** The detector of Android has names of its own for the same codes. */
export const DETECTOR_TYPES: Record<string, BarcodeType> = {
  AZTEC: 'aztec',
  CODABAR: 'codabar',
  CODE_128: 'code128',
  CODE_39: 'code39',
  CODE_93: 'code93',
  DATA_MATRIX: 'datamatrix',
  EAN_13: 'ean13',
  EAN_8: 'ean8',
  ITF: 'itf14',
  PDF417: 'pdf417',
  QR_CODE: 'qr',
  UPC_A: 'upc_a',
  UPC_E: 'upc_e',
};
