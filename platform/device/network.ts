import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';

export interface NetworkState {
  isConnected: boolean;
  /** Absent while the system doesn't know. */
  isInternetReachable?: boolean;
}

export async function getNetworkState(): Promise<NetworkState> {
  const { isConnected = false, isInternetReachable } = await getNetworkStateAsync();
  return { isConnected, isInternetReachable };
}

/** Calls back each time that the internet is there again. */
export function onReconnect(callback: () => void): { remove(): void } {
  let isOnline = true;
  return addNetworkStateListener(({ isConnected = false, isInternetReachable = true }) => {
    const wasOnline = isOnline;
    isOnline = isConnected && isInternetReachable;
    if (isOnline && !wasOnline) callback();
  });
}

/** Looked up at each call, so that whatever replaces the global one is used. */
export const fetch: typeof globalThis.fetch = (input, init) => globalThis.fetch(input, init);
