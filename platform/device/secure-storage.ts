import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import AsyncStorage from '../device/storage';
import { os } from '../device/system';

/** The keychain takes letters, digits and "._-" only. */
const toKeychainKey = (key: string) => key.replace(/[^A-Za-z0-9._-]/g, '_');

/** Pushes start the app while the phone is locked. */
const options = { keychainAccessible: AFTER_FIRST_UNLOCK };

/** iOS keeps the keychain when it deletes the app. What was written since the install has a mark. */
const toMark = (key: string) => `secure:${key}`;

export async function getItem(key: string): Promise<string | null> {
  if (os() === 'ios' && !(await AsyncStorage.getItem(toMark(key)))) return null;
  return getItemAsync(toKeychainKey(key), options);
}

export async function setItem(key: string, value: string): Promise<void> {
  await setItemAsync(toKeychainKey(key), value, options);
  if (os() === 'ios') await AsyncStorage.setItem(toMark(key), '1');
}

export const removeItem = (key: string): Promise<void> =>
  deleteItemAsync(toKeychainKey(key), options);
