import {
  AndroidImportance,
  getNotificationChannelsAsync,
  scheduleNotificationAsync,
  setBadgeCountAsync,
  setNotificationChannelAsync,
} from 'expo-notifications';

export interface LocalNotification {
  title?: string;
  body: string;
  data?: Record<string, unknown>;
}
export interface NotificationChannel {
  id: string;
  name: string;
}

/** Shows a notification of the app's own, at once. */
export async function showNotification(notification: LocalNotification): Promise<void> {
  await scheduleNotificationAsync({
    content: { sound: 'default', priority: 'high', ...notification },
    trigger: null,
  });
}

/** Android's notification channels; none on iOS. */
export const getChannels = async (): Promise<NotificationChannel[]> =>
  (await getNotificationChannelsAsync()).map(({ id, name }) => ({ id, name: name ?? id }));

/** False: the system did not create it. */
export const createChannel = async ({ id, name }: NotificationChannel): Promise<boolean> =>
  Boolean(await setNotificationChannelAsync(id, { name, importance: AndroidImportance.DEFAULT }));

/** The number on the app's icon; 0 removes it. */
export async function setBadgeCount(count: number): Promise<void> {
  await setBadgeCountAsync(count);
}
