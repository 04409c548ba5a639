import type { PushRecord } from '~/extensions/marivo.messaging-center/app/state/types';
import AsyncStorage from '~/platform/device/storage';
import { ext } from '../const';

const KEY = ext('pushOverLogout');

interface WaitingPush {
  push: PushRecord;
  memberId: string;
}

/** A logout empties the store: what has to outlast it lies beside. */
export const keepOverLogout = (waiting: WaitingPush) =>
  AsyncStorage.setItem(KEY, JSON.stringify(waiting)).catch(() =>
    console.warn('The push is forgotten with the logout'),
  );

/** What the last run has left, once. */
export async function takeFromLogout(): Promise<WaitingPush | undefined> {
  const text = await AsyncStorage.getItem(KEY);
  if (!text) return undefined;
  await AsyncStorage.removeItem(KEY);
  return JSON.parse(text);
}
