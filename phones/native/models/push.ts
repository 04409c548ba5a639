// Firebase's messages and the app's own notifications.
import firebase from '../../../firebase.json';
import type { Message, Models, Phone, System } from '../../types';
import { setNativeTimeout } from '../engine';

/** Keys of the data that iPhones keep back: React Native Firebase's `RNFBMessagingSerializer.m`. */
const KEPT_BACK = /^(google\..*|gcm\..*|from|to|message_id|message_type|collapse_key)$/;

type Content = Phone['notifications'][number]['content'];

/** A message as the push service delivers it. */
export function completeMessage(os: System, { data = {}, ...message }: Message) {
  const entries = Object.entries(data);
  // Data such as `{ count: 3 }` fails here, as the push service carries strings only. The check
  // comes before the filter, so it covers the keys that iPhones keep back, too.
  if (entries.some(([, value]) => typeof value !== 'string'))
    throw new TypeError(`The push service takes texts only: ${JSON.stringify(data)}`);
  // A message may replace the defaults, for example with its own `messageId`, because it is spread
  // after them. Its data comes last and is the filtered one: `from` is dropped on iPhones and
  // stays on Android.
  return {
    messageId: String(Date.now()),
    sentTime: Date.now(),
    ttl: 2419200,
    ...message,
    data: Object.fromEntries(entries.filter(([key]) => os !== 'ios' || !KEPT_BACK.test(key))),
  };
}

/**
 * Sets `push`, `tapPush` and `pushBehind` on the phone, by which messages reach the app, and
 * returns the modules that the app calls. The two sides meet in `disk.pushToken`, which outlasts a
 * single call, and in `phone.isAtWork`, which `pushBehind` sets and the app's report of finished
 * work clears.
 */
export function createPushModels(phone: Phone): Models {
  const { device, disk } = phone;
  const send = (name: string, body: Message) => phone.emit(`rnfb_${name}`, body);

  const complete = (message: Message) => completeMessage(phone.os, message);
  phone.push = (message) => send('messaging_message_received', complete(message));
  phone.tapPush = (given) => {
    // Completed once for both uses below, so the noted message and the event carry the same id and
    // time.
    const message = complete(given);
    phone.noteIntent({ message });
    send('messaging_notification_opened', message);
  };
  // Resolves when the app has reported the end of its work. `isAtWork` is set before the message
  // goes out; set afterwards, it would overwrite the end of work that finishes at once.
  phone.pushBehind = async (message) => {
    phone.isAtWork = true;
    if (phone.os === 'ios') phone.demand('remote-notification', 'A push behind the app');
    // iPhones hear of the push by an event. Android starts a headless task by its name instead,
    // whose end comes back through `notifyTaskFinished`.
    if (phone.os === 'ios') send('messaging_message_received_background', complete(message));
    else {
      phone.wakeTimers();
      const task = 'ReactNativeFirebaseMessagingHeadlessTask';
      phone.call('AppRegistry', 'startHeadlessTask', 1, task, complete(message));
    }
    await phone.until(() => !phone.isAtWork, 'the end of the work on a push');
  };
  /** Expo's `NotificationPermissionsModule`; Android 13 counts as refused what isn't allowed yet. */
  const describePermission = () => {
    const answer = phone.permissions.describe('notifications');
    if (phone.os === 'android')
      return {
        ...answer,
        status: answer.granted ? 'granted' : 'denied',
        android: { importance: answer.granted ? 3 : 0, interruptionFilter: 1 },
      };
    // Apple's settings use 1 for disabled and 2 for enabled, so false becomes 1 and true becomes
    // 2. A permission not yet asked for reads 1 here, and only `status` tells it from a refusal.
    const allows = Number(answer.granted) + 1;
    return {
      ...answer,
      ios: {
        status: { undetermined: 0, denied: 1, granted: 2 }[answer.status],
        allowsAlert: allows,
        allowsBadge: allows,
        allowsSound: allows,
        alertStyle: 1,
        allowsDisplayInNotificationCenter: allows,
      },
    };
  };
  // Both systems' reports of finished work lead here and let `pushBehind` go on.
  const endWork = () => {
    phone.isAtWork = false;
  };
  /** An address that the phone has is known without its service; a new one, or its end, is not. */
  const askService = async () => {
    // This promise never settles, so a silent service leaves the call hanging instead of failing
    // it.
    if (device.isPushServiceSilent) await new Promise(() => {});
    if (!device.isOnline) throw new Error('SERVICE_NOT_AVAILABLE');
  };

  const options = {
    appId: '1:1:android:1',
    apiKey: 'key',
    projectId: 'tesmar',
    messagingSenderId: '1',
    databaseURL: null,
    storageBucket: null,
  };
  return {
    turbo: {
      NativeRNFBTurboApp: {
        getConstants: () => ({
          NATIVE_FIREBASE_APPS: [
            { appConfig: { name: '[DEFAULT]', automaticDataCollectionEnabled: true }, options },
          ],
          FIREBASE_RAW_JSON: JSON.stringify(firebase['react-native']),
        }),
        // iPhones report the push that started the app twice: here, and when asked for it
        // (`RNFBMessaging+UNUserNotificationCenter.m`).
        eventsAddListener(name: string) {
          const isOpened = phone.os === 'ios' && name === 'messaging_notification_opened';
          const { message } = phone.launchedBy;
          // Sent from a timer and not within this call, which the app makes while it is still
          // adding its listener.
          if (isOpened && message) setNativeTimeout(() => send(name, message));
        },
      },
      NativeRNFBTurboMessaging: {
        getConstants: () => ({
          isAutoInitEnabled: true,
          isDeliveryMetricsExportToBigQueryEnabled: false,
          isRegisteredForRemoteNotifications: true,
          isNotificationDelegationEnabled: false,
        }),
        getInitialNotification: () => phone.takeLaunchMessage(),
        async getToken() {
          if (!device.hasPushService)
            throw Object.assign(new Error('SERVICE_NOT_AVAILABLE'), { code: 'messaging/unknown' });
          // A token already on the disk is given offline as well; only the first one needs the
          // service.
          if (!disk.pushToken) await askService();
          // Set only if still missing, because two calls may have waited for the service together,
          // and the second must not replace the token that the first has given out.
          disk.pushToken ??= `push-${Math.random().toString(36).slice(2)}`;
          return disk.pushToken;
        },
        async deleteToken() {
          // The service comes first: when it can't be reached, the call fails and the token stays
          // on the disk.
          await askService();
          delete disk.pushToken;
        },
        // Turned into 1 or 0; a permission without an entry counts as 0.
        hasPermission: () => Number(Boolean(disk.granted.notifications)),
        requestPermission: () => Number(Boolean(disk.granted.notifications)),
        ...(phone.os === 'ios' && { completeNotificationProcessing: endWork }),
      },
      ...(phone.os === 'android' && { HeadlessJsTaskSupport: { notifyTaskFinished: endWork } }),
    },
    expo: {
      ExpoNotificationPermissionsModule: {
        getPermissionsAsync: describePermission,
        async requestPermissionsAsync() {
          // What the request returns is dropped, as the app expects the description in its
          // system's own shape.
          await phone.permissions.request('notifications');
          return describePermission();
        },
      },
      ExpoNotificationScheduler: {
        scheduleNotificationAsync(id: string, content: Content, trigger: unknown) {
          // The notification is only noted here, with its trigger as given; the app gets its own
          // id back.
          phone.notifications.push({ id, content, trigger });
          return id;
        },
      },
      ...(phone.os === 'android' && {
        ExpoNotificationChannelManager: {
          getNotificationChannelsAsync: () => disk.channels ?? [],
          getNotificationChannelAsync: (id: string) =>
            disk.channels?.find((channel) => channel.id === id) ?? null,
          setNotificationChannelAsync(id: string, channel: object) {
            // A channel with the same id is replaced and moves to the end, so setting it twice
            // doesn't list it twice. The list is a new one each time, and one that the app got
            // earlier stays as it was.
            disk.channels = [
              ...(disk.channels ?? []).filter((other) => other.id !== id),
              { id, ...channel },
            ];
            return { id, ...channel };
          },
        },
      }),
      ExpoBadgeModule: {
        setBadgeCountAsync: () => true,
      },
      ExpoPushTokenManager: { getDevicePushTokenAsync: () => disk.pushToken },
      ExpoNotificationsEmitter: {
        getLastNotificationResponse: () => null,
        clearLastNotificationResponse() {},
      },
    },
  };
}
