import AsyncStorage from '~/platform/device/storage';
import type { UserRecord } from '../state/types';

export const ANONYMOUS_USER_KEY = 'anonymous_user';

/** What a member without an account has entered on this phone. */
export async function getAnonymousUser(): Promise<Partial<UserRecord>> {
  try {
    return JSON.parse((await AsyncStorage.getItem(ANONYMOUS_USER_KEY)) ?? '{}');
  } catch (error) {
    console.warn('Could not get anonymous user profile data -> ', error);
    return {};
  }
}
