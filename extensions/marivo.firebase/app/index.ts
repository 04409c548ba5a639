/*
 * Gathers what this extension offers to others, some of it passed on from the message centre and
 * the platform, and registers the background handler when imported.
 */
import { registerBackgroundHandler } from './lifecycle';

export { logMessageEvent } from '~/extensions/marivo.messaging-center/app/services/logMessageEvent';
export { requestLegacyPushPermssionAndroid } from '~/extensions/marivo.messaging-center/app/services/requestLegacyPushPermssionAndroid';
export { hasPermission as hasPushPermission } from '~/platform/device/push';
export { appDidFinishLaunching, appWillUnmount } from './lifecycle';
export { middleware } from './middleware';
export { parseDynamicLinkPayload } from './services/parseDynamicLinkPayload';
export {
  DYNAMIC_LINK_RECEIVED,
  DYNAMIC_LINK_RESET,
  PUSH_NOTIFICATION_CLICKED,
  pushNotificationClicked,
  resetDynamicLink,
  SET_LAST_PUSH_NOTIFICATION_ID,
  setDynamicLinkReceived,
} from './state/actions';
export { reducer } from './state/reducer';
export { getReceivedDynamicLink } from './state/selectors';

// Runs on import instead of in appDidFinishLaunching, so the handler doesn't depend on the app's
// launch steps.
registerBackgroundHandler();
