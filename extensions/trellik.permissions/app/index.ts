/*
 * Gathers the platform's permission calls and this extension's own helpers behind one entry, so
 * other extensions can import either kind from here. It also hands over the English texts.
 */
import en from './translations/en';

export {
  check,
  checkNotifications,
  openSettings,
  RESULTS,
  request,
  requestNotifications,
} from '~/platform/device/permissions';
export { checkPermissions } from './services/checkPermissions';
export { allowLocation, getLocationPermission } from './services/locationPermission';
export { openDeviceSettings } from './services/openDeviceSettings';
export { PERMISSION_RESULT_TYPES, PERMISSION_TYPES } from './services/permissionTypes';
export { requestPermissions } from './services/requestPermissions';

export const trellik = { i18n: { translations: { en } } };
