import { registerBackgroundHandler } from './lifecycle';

export { hasPermission as hasPushPermission } from '~/platform/device/push';
export { appDidFinishLaunching, appWillUnmount } from './lifecycle';
export { middleware } from './middleware';
export { logMessageEvent } from './services/logMessageEvent';
export { parseDynamicLinkPayload } from './services/parseDynamicLinkPayload';
export { requestLegacyPushPermssionAndroid } from './services/requestLegacyPushPermssionAndroid';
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

registerBackgroundHandler();
