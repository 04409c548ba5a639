import {
  deleteToken as deleteFirebaseToken,
  getInitialNotification as getFirebaseInitialNotification,
  getToken as getFirebaseToken,
  getMessaging,
  onMessage as onFirebaseMessage,
  onNotificationOpenedApp as onFirebaseNotificationOpenedApp,
  type RemoteMessage,
  setBackgroundMessageHandler as setFirebaseBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import {
  getPermissionsAsync,
  IosAuthorizationStatus,
  type NotificationPermissionsStatus,
  requestPermissionsAsync,
} from 'expo-notifications';
import { wasRefusedOnce } from '../device/android-permissions';
import { PERMISSIONS } from '../device/permission-names';
import { askInTurn } from '../device/permission-turns';
import AsyncStorage from '../device/storage';
import { os } from '../device/system';

export interface PushMessage {
  /** The displayed part. */
  notification?: { title?: string; body?: string; [field: string]: unknown };
  /** Set by the sender; all values are texts. */
  data?: Record<string, string>;
  messageId?: string;
}
type PushListener = (message: PushMessage) => void;

const toPushMessage = ({ notification, data, messageId }: RemoteMessage): PushMessage => ({
  notification: notification && { ...notification },
  data: data as PushMessage['data'],
  messageId,
});

/** Is there while the address has to go: the push service may answer late, or not at all. */
const UNWANTED_KEY = 'device:push-token-unwanted';

async function removeToken() {
  await AsyncStorage.setItem(UNWANTED_KEY, '1').catch(() => undefined);
  await deleteFirebaseToken(getMessaging());
  await AsyncStorage.removeItem(UNWANTED_KEY);
}

/** One at a time: a second one could end after the next address has been given, and take it away. */
let removal: Promise<void> | undefined;

export function deleteToken(): Promise<void> {
  removal ??= removeToken().finally(() => {
    removal = undefined;
  });
  return removal;
}

/** Makes up for a deletion that has failed: messages for a member who has left would still arrive. */
export async function deleteUnwantedToken(): Promise<void> {
  if (await AsyncStorage.getItem(UNWANTED_KEY).catch(() => null)) await deleteToken();
}

/** The device's address at the push service: never one that should have been deleted. */
export async function getToken(): Promise<string> {
  await deleteUnwantedToken();
  return getFirebaseToken(getMessaging());
}

/** A message that arrives while the app is in front. The result ends the subscription. */
export const onMessage = (listener: PushListener): (() => void) =>
  onFirebaseMessage(getMessaging(), (message) => listener(toPushMessage(message)));

/** The member taps a notification while the app runs in the background. */
export const onNotificationOpenedApp = (listener: PushListener): (() => void) =>
  onFirebaseNotificationOpenedApp(getMessaging(), (message) => listener(toPushMessage(message)));

/** The message whose notification started the app. */
export async function getInitialNotification(): Promise<PushMessage | null> {
  const message = await getFirebaseInitialNotification(getMessaging());
  return message && toPushMessage(message);
}

/** Call it while the app's modules load: Android starts the app without a screen for it. */
export const setBackgroundMessageHandler = (
  handler: (message: PushMessage) => Promise<unknown>,
): void =>
  setFirebaseBackgroundMessageHandler(getMessaging(), (message) => handler(toPushMessage(message)));

/** Since Android 13 the package calls denied what the member was never asked for. */
const isUnasked = async ({ canAskAgain }: NotificationPermissionsStatus): Promise<boolean> =>
  os() === 'android' &&
  canAskAgain &&
  !(await wasRefusedOnce(PERMISSIONS.ANDROID.POST_NOTIFICATIONS));

/** True or false as the member decided, null while undecided or only provisional. */
async function toDecision(answer: NotificationPermissionsStatus): Promise<boolean | null> {
  const { status, ios } = answer;
  if (ios) {
    if (ios.status === IosAuthorizationStatus.AUTHORIZED) return true;
    return ios.status === IosAuthorizationStatus.DENIED ? false : null;
  }
  if (status === 'granted') return true;
  return status === 'denied' && !(await isUnasked(answer)) ? false : null;
}

export const hasPermission = async (): Promise<boolean | null> =>
  toDecision(await getPermissionsAsync());
/** Shows the system's question where it may still be asked. */
export const requestPermission = async (): Promise<boolean | null> =>
  toDecision(await askInTurn(requestPermissionsAsync));
