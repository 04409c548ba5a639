import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** The keychain takes letters, digits and "._-" only. */
const toKeychainKey = (key: string) => key.replace(/[^A-Za-z0-9._-]/g, '_');

export const getItem = (key: string): Promise<string | null> => getItemAsync(toKeychainKey(key));
export const setItem = (key: string, value: string): Promise<void> =>
  setItemAsync(toKeychainKey(key), value);
export const removeItem = (key: string): Promise<void> => deleteItemAsync(toKeychainKey(key));
