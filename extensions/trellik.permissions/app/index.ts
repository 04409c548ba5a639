import en from './translations/en';

export {
  check,
  checkNotifications,
  openSettings,
  RESULTS,
  request,
  requestNotifications,
} from '~/platform/device/permissions';
export { checkPermissions } from './checkPermissions';
export { openDeviceSettings } from './openDeviceSettings';
export { PERMISSION_RESULT_TYPES, PERMISSION_TYPES } from './permissionTypes';
export { requestPermissions } from './requestPermissions';

export const trellik = { i18n: { translations: { en } } };
