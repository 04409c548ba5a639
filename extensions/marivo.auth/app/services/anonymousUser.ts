import AsyncStorage from '~/platform/device/storage';
import { setCustomUserStorage } from '../state/anonymousUser';
import { getPelnaSettings } from '../state/selectors';
import type { UserRecord } from '../state/types';

const ANONYMOUS_USER_KEY = 'anonymous_user';

export const areAnonymousUsersEnabled = (state: unknown) =>
  getPelnaSettings(state, 'auth')?.enabled_anonymous_users === true;

/** What a member without an account has entered on this phone. */
export async function getAnonymousUser(): Promise<Partial<UserRecord>> {
  try {
    return JSON.parse((await AsyncStorage.getItem(ANONYMOUS_USER_KEY)) ?? '{}');
  } catch (error) {
    console.warn('Could not get anonymous user profile data -> ', error);
    return {};
  }
}

export async function keepAnonymousProfile(updates: Record<string, unknown>) {
  const { image, ...fields } = updates;
  const photos = typeof image === 'string' && {
    photos: [{ id: 1, order: 1, photo_url: `data:image/png;base64,${image}` }],
  };
  const profile = { ...(await getAnonymousUser()), ...fields, ...photos };
  setCustomUserStorage(profile);
  AsyncStorage.setItem(ANONYMOUS_USER_KEY, JSON.stringify(profile)).catch((error) =>
    console.warn('The anonymous profile could not be stored', error),
  );
}

export const removeAnonymousProfile = () =>
  AsyncStorage.removeItem(ANONYMOUS_USER_KEY).catch((error) =>
    console.warn('The anonymous profile could not be removed', error),
  );
