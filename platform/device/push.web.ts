/*
 * Plays the push service in the browser: messages come from the simulated device, while the token
 * lives in the app's storage. A token stays the same across calls until it is deleted, and the
 * next request then makes a new one. Permission answers are reduced to true, false or null, as on
 * phones.
 */
import {
  askPermission,
  device,
  listen,
  type Message,
  record,
  type Status,
} from '../device/simulated-device';
import AsyncStorage from '../device/storage';
import { randomUUID } from '../device/uuid';

const TOKEN_KEY = 'device:push-token';

export async function getToken() {
  const stored = await AsyncStorage.getItem(TOKEN_KEY);
  if (stored) return stored;
  const token = `browser-${randomUUID()}`;
  await AsyncStorage.setItem(TOKEN_KEY, token);
  return token;
}

export async function deleteToken() {
  record('push', 'deleteToken');
  await AsyncStorage.removeItem(TOKEN_KEY);
}

/** No deletion fails here. */
export const deleteUnwantedToken = async () => {};

/**
 * Both kinds of push arrive on one channel. This makes a subscriber that passes on its own kind
 * and returns the function that ends the subscription.
 */
const on = (how: 'foreground' | 'tapped') => (listener: (message: Message) => void) => {
  const subscription = listen('push', (push) => {
    if (push.how === how) listener(push.message);
  });
  return () => subscription.remove();
};
export const onMessage = on('foreground');
export const onNotificationOpenedApp = on('tapped');
/**
 * Reading doesn't use the message up: later calls return it again while the device's state holds
 * it.
 */
export const getInitialNotification = async () => device.state.initialPush ?? null;

/** A page that isn't open can't run anything. */
export const setBackgroundMessageHandler = () => {};

/**
 * Null means undecided. `blocked` counts as a refusal like `denied`, so callers can't tell the two
 * apart.
 */
function toDecision(status: Status) {
  if (status === 'granted') return true;
  return status === 'denied' || status === 'blocked' ? false : null;
}
export const hasPermission = async () => toDecision(device.state.permissions.notifications);
export const requestPermission = async () => toDecision(askPermission('notifications'));
