// What stays on the phone: the app's store and the keychain.
import type { Models, Phone } from '../../types';

/**
 * Keeps the app's key-value store and its keychain in `phone.disk`, so what is written lives as
 * long as that object and not just as long as these models. Async Storage answers through
 * callbacks, with errors as a list in the first argument. Secure Store returns its values or
 * throws, and each of its calls passes through `openKeychain` before it touches an entry.
 */
interface KeychainOptions {
  keychainService?: string;
}

/** Async Storage's database on Android, unless the project asks for more (`config.gradle`). */
const LARGEST_STORE = 6 * 1024 ** 2;
/**
 * Counts UTF-16 units of keys and values, not bytes: the pair `ab`, `cde` counts 5.
 */
const measure = (pairs: [string, string][]) =>
  pairs.reduce((sum, [key, value]) => sum + key.length + value.length, 0);

type Done = (errors: { message: string }[] | null, values?: unknown) => void;

export function createStorageModels(phone: Phone): Models {
  const { device, os } = phone;
  const { store, keychain } = phone.disk;

  // The service when the caller names none, so on iOS the key `token` is kept as `app-token`.
  const defaultService = os === 'ios' ? 'app' : 'key_v1';
  /** expo-secure-store's `SecureStoreModule` finds a value only under the service it was written for. */
  const toItem = (key: string, { keychainService = defaultService }: KeychainOptions) =>
    `${keychainService}-${key}`;
  // Reading and deleting go through these checks too, so a broken keychain or an invalid key, such
  // as an empty one or one with a space, throws there as well.
  const openKeychain = (key: string) => {
    if (device.isKeychainBroken)
      throw Object.assign(new Error('Could not encrypt the value'), {
        code: 'ERR_SECURESTORE_ENCRYPT_ERROR',
      });
    // Both systems refuse other names.
    if (!/^[\w.-]+$/.test(key)) throw new Error(`Invalid key: ${key}`);
    return keychain;
  };

  return {
    turbo: {
      RNCAsyncStorage: {
        multiGet: (keys: string[], done: Done) =>
          done(
            null,
            keys.map((key) => [key, store.get(key) ?? null]),
          ),
        // Both checks come before the first write, so a refused call leaves the store as it was.
        multiSet: (pairs: [string, string][], done: Done) => {
          const wrong = pairs.find(([, value]) => typeof value !== 'string');
          if (wrong) return done([{ message: `The value of ${wrong[0]} is no text` }]);
          // The map merges old and new pairs first, so an overwritten key counts once: with `a`
          // holding `xxx`, writing `y` to `a` makes 2, not 6. A store of exactly the limit still
          // passes.
          if (os === 'android' && measure([...new Map([...store, ...pairs])]) > LARGEST_STORE)
            return done([{ message: 'database or disk is full (code 13 SQLITE_FULL)' }]);
          for (const [key, value] of pairs) store.set(key, value);
          return done(null);
        },
        multiRemove: (keys: string[], done: Done) => {
          for (const key of keys) store.delete(key);
          done(null);
        },
        getAllKeys: (done: Done) => done(null, [...store.keys()]),
        clear: (done: Done) => {
          store.clear();
          done(null);
        },
      },
    },
    expo: {
      ExpoSecureStore: {
        constants: Object.fromEntries(
          [
            'AFTER_FIRST_UNLOCK',
            'AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY',
            'ALWAYS',
            'WHEN_PASSCODE_SET_THIS_DEVICE_ONLY',
            'ALWAYS_THIS_DEVICE_ONLY',
            'WHEN_UNLOCKED',
            'WHEN_UNLOCKED_THIS_DEVICE_ONLY',
          ].map((name, at) => [name, os === 'ios' ? at : undefined]),
        ),
        // A value that was never written, or was written under another service, reads as null.
        getValueWithKeyAsync: (key: string, options: KeychainOptions) =>
          openKeychain(key).get(toItem(key, options)) ?? null,
        setValueWithKeyAsync: (value: string, key: string, options: KeychainOptions) =>
          void openKeychain(key).set(toItem(key, options), value),
        deleteValueWithKeyAsync: (key: string, options: KeychainOptions) =>
          void openKeychain(key).delete(toItem(key, options)),
      },
    },
  };
}
