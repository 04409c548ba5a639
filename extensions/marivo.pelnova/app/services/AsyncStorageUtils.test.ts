/*
 * Checks the cache that AsyncStorageUtils keeps in front of the device storage: when it reads,
 * what it returns for missing values and how it gets over failures.
 */
import AsyncStorage from '~/platform/device/storage';
import { AsyncStorageUtils } from './AsyncStorageUtils';

const { getCachedItem, getItem, preloadCache, setItem } = AsyncStorageUtils;
const read = AsyncStorage.getItem as jest.Mock;

// Forgets the recorded calls only. The cache of the module carries over, so the tests use
// different keys.
beforeEach(() => read.mockClear());

test('a value is read once and is then there without waiting', async () => {
  // Written past AsyncStorageUtils, so its cache doesn't know the value yet.
  await AsyncStorage.setItem('current_country', '{"cca2":"AT"}');
  expect(getCachedItem('current_country', {})).toEqual({});
  expect(await getItem('current_country')).toEqual({ cca2: 'AT' });
  expect(await getItem('current_country')).toEqual({ cca2: 'AT' });
  expect(read).toHaveBeenCalledTimes(1);
  expect(getCachedItem('current_country', {})).toEqual({ cca2: 'AT' });
});

test('nothing stored gives the default, a stored 0 or false itself', async () => {
  expect(await getItem('missing', {})).toEqual({});
  expect(await getItem('missing')).toBeNull();
  // The null of a missing key is cached as well, so the second call reads nothing.
  expect(read).toHaveBeenCalledTimes(1);
  expect(await setItem('count', 0)).toBe(true);
  expect(await getItem('count', 5)).toBe(0);
  expect(getCachedItem('count', 5)).toBe(0);
});

test('failures give the default or false with a warning, and the next call tries again', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  await AsyncStorage.setItem('damaged', '{"a":');
  expect(await getItem('damaged', 'default')).toBe('default');
  // The damaged text was never cached because parsing failed first, so the next getItem reads
  // again.
  await AsyncStorage.setItem('damaged', '"mended"');
  expect(await getItem('damaged', 'default')).toBe('mended');
  (AsyncStorage.setItem as jest.Mock).mockRejectedValueOnce(new Error('full'));
  expect(await setItem('damaged', 'lost')).toBe(false);
  expect(getCachedItem('damaged')).toBe('mended');
  (AsyncStorage.multiGet as jest.Mock).mockRejectedValueOnce(new Error('locked'));
  expect(await preloadCache()).toBe(false);
  // One warning each for the damaged text, the refused write and the failed multiGet.
  expect(warn).toHaveBeenCalledTimes(3);
  warn.mockRestore();
});
