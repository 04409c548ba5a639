import { buildConfig } from '~/config/buildConfig';
import * as secureStorage from '~/platform/device/secure-storage';
import AsyncStorage from '~/platform/device/storage';
import { ext } from '../const';

export const getStorageKey = () => `app-${buildConfig.appId}:${ext('session')}`;

/** Earlier versions kept the session in the plain storage; it moves over when it is first read. */
async function movePlainSession(): Promise<string | null> {
  const session = await AsyncStorage.getItem(getStorageKey());
  if (!session) return null;
  await secureStorage.setItem(getStorageKey(), session);
  await AsyncStorage.removeItem(getStorageKey());
  return session;
}

/** A keychain that can't be read holds no session for anyone: the member logs in again. */
async function readSession(): Promise<string | null> {
  try {
    return (await secureStorage.getItem(getStorageKey())) ?? (await movePlainSession());
  } catch (error) {
    console.warn('The stored session could not be read', error);
    return null;
  }
}

let held: string | null = null;

// Read at once: the first requests of a start wait for the session.
readSession().then((session) => {
  held ??= session;
});

/** The stored session, JSON text with the `access_token`; null when nobody is logged in. */
export const getSession = async (): Promise<string | null> => held || readSession();

export async function saveSession(session: string): Promise<void> {
  await secureStorage.setItem(getStorageKey(), session);
  held = session;
}

/**
 * For a logout that has to wait before it clears the session: when the system ends the app meanwhile,
 * the next start goes on with it.
 */
export async function markSessionEnded(): Promise<void> {
  const session = await getSession();
  if (!session) return;
  const ended = JSON.stringify({ ...JSON.parse(session), isEnded: true });
  await secureStorage.setItem(getStorageKey(), ended);
}

export async function clearSession(): Promise<void> {
  held = null;
  await secureStorage.removeItem(getStorageKey());
}
