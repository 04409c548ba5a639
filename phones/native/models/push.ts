// @ts-nocheck
// Firebase's messages and the app's own notifications.
import { setNativeTimeout } from '../engine';

/** Keys of the data that iPhones keep back. */
const KEPT_BACK = /^(google\..*|gcm\..*|from|to|message_id|message_type|collapse_key)$/;

/** A message as the push service delivers it. */
export function completeMessage(os, { data = {}, ...message }) {
  const entries = Object.entries(data);
  if (entries.some(([, value]) => typeof value !== 'string'))
    throw new TypeError(`The push service takes texts only: ${JSON.stringify(data)}`);
  return {
    messageId: String(Date.now()),
    sentTime: Date.now(),
    ttl: 2419200,
    ...message,
    data: Object.fromEntries(entries.filter(([key]) => os !== 'ios' || !KEPT_BACK.test(key))),
  };
}

export function createPushModels(phone) {
  const { device, disk } = phone;
  const send = (name, body) => phone.emit(`rnfb_${name}`, body);

  const complete = (message) => completeMessage(phone.os, message);
  Object.assign(phone, {
    /** A message that arrives while the app is in front. */
    push: (message) => send('messaging_message_received', complete(message)),
    /** The member taps the notification of a message. */
    tapPush(given) {
      const message = complete(given);
      phone.noteIntent({ message });
      send('messaging_notification_opened', message);
    },
    /** A message that arrives while the app is behind, or on Android not even started. */
    async pushBehind(message) {
      phone.isAtWork = true;
      if (phone.os === 'ios') phone.demand('remote-notification', 'A push behind the app');
      if (phone.os === 'ios') send('messaging_message_received_background', complete(message));
      else {
        phone.wakeTimers();
        const task = 'ReactNativeFirebaseMessagingHeadlessTask';
        phone.call('AppRegistry', 'startHeadlessTask', 1, task, complete(message));
      }
      await phone.until(() => !phone.isAtWork, 'the end of the work on a push');
    },
  });
  const endWork = () => {
    phone.isAtWork = false;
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
          FIREBASE_RAW_JSON: phone.firebaseSettings,
        }),
        // iPhones report the push that started the app twice: here, and when asked for it.
        eventsAddListener(name) {
          const isOpened = phone.os === 'ios' && name === 'messaging_notification_opened';
          if (isOpened && phone.launchedBy.message)
            setNativeTimeout(() => send(name, phone.launchedBy.message));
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
        getToken() {
          if (!device.hasPushService)
            throw Object.assign(new Error('SERVICE_NOT_AVAILABLE'), { code: 'messaging/unknown' });
          disk.pushToken ??= `push-${Math.random().toString(36).slice(2)}`;
          return disk.pushToken;
        },
        async deleteToken() {
          if (device.isPushServiceSilent) await new Promise(() => {});
          if (!device.isOnline) throw new Error('SERVICE_NOT_AVAILABLE');
          delete disk.pushToken;
        },
        hasPermission: () => Number(Boolean(disk.granted.notifications)),
        requestPermission: () => Number(Boolean(disk.granted.notifications)),
        ...(phone.os === 'ios' && { completeNotificationProcessing: endWork }),
      },
      ...(phone.os === 'android' && { HeadlessJsTaskSupport: { notifyTaskFinished: endWork } }),
    },
    expo: {
      ExpoNotificationScheduler: {
        scheduleNotificationAsync(id, content, trigger) {
          phone.notifications.push({ id, content, trigger });
          return id;
        },
      },
      ...(phone.os === 'android' && {
        ExpoNotificationChannelManager: {
          getNotificationChannelsAsync: () => disk.channels ?? [],
          getNotificationChannelAsync: (id) =>
            disk.channels?.find((channel) => channel.id === id) ?? null,
          setNotificationChannelAsync(id, channel) {
            disk.channels = [
              ...(disk.channels ?? []).filter((other) => other.id !== id),
              { id, ...channel },
            ];
            return { id, ...channel };
          },
        },
      }),
      ExpoBadgeModule: {
        setBadgeCountAsync(count) {
          disk.badge = count;
          return true;
        },
      },
      ExpoPushTokenManager: { getDevicePushTokenAsync: () => disk.pushToken },
      ExpoNotificationsEmitter: {
        getLastNotificationResponse: () => null,
        clearLastNotificationResponse() {},
      },
    },
  };
}
