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
  let isOnline: boolean | undefined;
  const note = ({ isConnected = false, isInternetReachable = true }: Partial<NetworkState>) => {
    const wasOffline = isOnline === false;
    isOnline = isConnected && isInternetReachable;
    if (isOnline && wasOffline) callback();
  };
  // Android reports changes only: whoever begins to listen offline has to know that.
  getNetworkState().then(
    (state) => isOnline === undefined && note(state),
    () => undefined,
  );
  return addNetworkStateListener(note);
}

/**
 * Phones would keep answers by their addresses, for whoever asks next, and add the cookies that web
 * pages inside the app have left. The global function is looked up at each call, so that whatever
 * replaces it is used.
 */
export const fetch: typeof globalThis.fetch = (input, init) => {
  const headers = new Headers(init?.headers);
  headers.set('Cache-Control', 'no-store');
  return globalThis.fetch(input, { credentials: 'omit', ...init, headers });
};
