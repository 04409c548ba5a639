/*
 * Replaces the keychain with a map and keeps the app's own storage separate, so that deleting the
 * app can be imitated by clearing only the latter.
 */
import { getItem, setItem } from './secure-storage';
import AsyncStorage from './storage';

const mockKeychain = new Map<string, string>();
// Jest moves this call above the imports and lets its factory use outer variables only if their
// names start with `mock`.
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockKeychain.get(key) ?? null,
  setItemAsync: async (key: string, value: string) => mockKeychain.set(key, value),
}));

test('an iPhone keeps the keychain of a deleted app, which the next install must not read', async () => {
  globalThis.device?.set({ os: 'ios' });
  await setItem('app-1:session', 'secret');
  expect(await getItem('app-1:session')).toBe('secret');
  // Takes away the mark that `setItem` left beside the keychain entry; without it, `getItem`
  // returns null before it looks there.
  await AsyncStorage.clear();
  expect(mockKeychain.size).toBe(1);
  expect(await getItem('app-1:session')).toBeNull();
});
