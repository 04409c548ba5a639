/*
 * Counts as online only while both the simulated phone's switch and the browser say so, and lets
 * requests out only then. Events of either source lead to the same check, which compares with the
 * state it saw last.
 */
import { device, listen } from '../device/simulated-device';

const isOnline = () =>
  device.state.online && (typeof navigator === 'undefined' || navigator.onLine !== false);

export async function getNetworkState() {
  const online = isOnline();
  return { isConnected: online, isInternetReachable: online };
}

export function onReconnect(callback: () => void) {
  let wasOnline = isOnline();
  const check = () => {
    const isBack = isOnline() && !wasOnline;
    // Set before the callback, so that a further check during it finds no second return.
    wasOnline = isOnline();
    if (isBack) callback();
  };
  const page = typeof window === 'undefined' ? undefined : window;
  const subscription = listen('state', check);
  page?.addEventListener?.('online', check);
  page?.addEventListener?.('offline', check);
  return {
    remove() {
      subscription.remove();
      page?.removeEventListener?.('online', check);
      page?.removeEventListener?.('offline', check);
    },
  };
}

export const fetch: typeof globalThis.fetch = async (input, init) => {
  // `fetch` reports a failed network as a TypeError as well, so callers need no case of their own.
  if (!isOnline()) throw new TypeError('Network request failed');
  return globalThis.fetch(input, init);
};
