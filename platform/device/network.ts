import { getNetworkStateAsync } from 'expo-network';

export interface NetworkState {
  isConnected: boolean;
  /** Absent while the system doesn't know. */
  isInternetReachable?: boolean;
}

export async function getNetworkState(): Promise<NetworkState> {
  const { isConnected = false, isInternetReachable } = await getNetworkStateAsync();
  return { isConnected, isInternetReachable };
}

/** Looked up at each call, so that whatever replaces the global one is used. */
export const fetch: typeof globalThis.fetch = (input, init) => globalThis.fetch(input, init);
