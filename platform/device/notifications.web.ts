/*
 * Shows nothing: calls are recorded with the simulated device, and channels live in a map that is
 * empty after a reload.
 */
import { device, record } from '../device/simulated-device';
import type { LocalNotification, NotificationChannel } from './notifications';

const channels = new Map<string, NotificationChannel>();

export async function showNotification(notification: LocalNotification) {
  record('notifications', 'showNotification', notification);
}

export const getChannels = async () => [...channels.values()];

export async function createChannel(channel: NotificationChannel) {
  record('notifications', 'createChannel', channel);
  // Checked after recording, so that the attempt is noted on iOS, too.
  if (device.state.os !== 'android') return false;
  // The same id again replaces the channel.
  channels.set(channel.id, channel);
  return true;
}

export async function setBadgeCount(count: number) {
  record('notifications', 'setBadgeCount', count);
}
