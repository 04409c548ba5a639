import { device } from '../device/simulated-device';

const isOnline = () =>
  device.state.online && (typeof navigator === 'undefined' || navigator.onLine !== false);

export async function getNetworkState() {
  const online = isOnline();
  return { isConnected: online, isInternetReachable: online };
}

export const fetch: typeof globalThis.fetch = async (input, init) => {
  if (!isOnline()) throw new TypeError('Network request failed');
  return globalThis.fetch(input, init);
};
