import AsyncStorage from '~/platform/device/storage';

/** Keys that `preloadCache` reads. */
const PRELOADED_KEYS = ['current_country'];

/** Values by key as last read or written; null: nothing is stored. */
const cache = new Map<string, unknown>();

function cacheText(key: string, text: string | null) {
  cache.set(key, text === null ? null : JSON.parse(text));
}

function getCachedItem<T = unknown>(key: string, defaultValue?: T): T {
  return (cache.get(key) ?? defaultValue ?? null) as T;
}

/**
 * Small values on the device, as JSON text. Each is read once and then held, so
 * that the headers of a request can be made without waiting. Nothing rejects.
 */
export const AsyncStorageUtils = {
  /** True when the value is stored. */
  async setItem(key: string, value: unknown): Promise<boolean> {
    try {
      await AsyncStorage.setItem(key, JSON.stringify(value));
      cache.set(key, value);
      return true;
    } catch (error) {
      console.warn(`"${key}" could not be stored`, error);
      return false;
    }
  },

  async getItem<T = unknown>(key: string, defaultValue?: T): Promise<T> {
    try {
      if (!cache.has(key)) cacheText(key, await AsyncStorage.getItem(key));
    } catch (error) {
      console.warn(`"${key}" could not be read`, error);
    }
    return getCachedItem(key, defaultValue);
  },

  /** The value if it has been read or written in this run, else the default. */
  getCachedItem,

  async preloadCache(): Promise<boolean> {
    try {
      const stored = await AsyncStorage.multiGet(PRELOADED_KEYS);
      for (const [key, text] of stored) cacheText(key, text);
      return true;
    } catch (error) {
      console.warn('The stored values could not be read', error);
      return false;
    }
  },
};
