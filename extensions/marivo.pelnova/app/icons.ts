export { default as FILTER_OFF_ICON } from './assets/filter_off.png';
export { default as FILTER_ON_ICON } from './assets/filter_on.png';
export { default as QR_CODE_ICON } from './assets/qr_code.png';
export { default as QR_CODE_SCAN_ICON } from './assets/qr_code_scan.png';
