import { ext } from '../const';

export const getReceivedDynamicLink = (state: any): string => state[ext()].receivedDynamicLink;
export const getLastPushNotificationId = (state: any): string | null =>
  state[ext()].lastPushNotificationId;
