/*
 * Gathers what the messaging extension offers to the rest of the app: its lifecycle hooks,
 * screens, actions, reducer, selectors, middleware and translations.
 */
import { pushPermissionMiddleware } from './services/pushPermissionMiddleware';
import { showNotification } from './services/showNotification';
import { de } from './translations/de';
import { en } from './translations/en';

export { PushNotificationDialog } from './components/PushNotificationDialog';
export {
  appDidFinishLaunching,
  appDidMount,
  appWillMount,
  appWillUnmount,
} from './lifecycle';
export * as screens from './screens';
export { requestPushPermission } from './services/requestPushPermission';
export {
  NOTIFICATION_RECEIVED,
  notificationReceived,
  REQUEST_PUSH_PERMISSION,
  SHOW_PUSH_NOTIFICATION,
  setIsPushPermissionDialogVisible,
  USER_NOTIFIED,
} from './state/actions';
export { reducer } from './state/reducer';
export { getIsPushPermissionDialogVisible } from './state/selectors';

/**
 * Both work on dispatched actions, so the actions exported above take effect only in a store that
 * has these installed.
 */
export const middleware = [pushPermissionMiddleware, showNotification];
/**
 * Translations are keyed by language code.
 */
export const trellik = { i18n: { translations: { de, en } } };
