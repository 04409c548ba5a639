/*
 * Checks which language a run of the app takes and what it leaves in the storage. Each start loads
 * its own copy of the module, so the language held by the last run is gone while the storage
 * stays. The cases prepare the storage and the phone's language first, since loading the module
 * already begins to resolve.
 */
import AsyncStorage from '~/platform/device/storage';

let mockDeviceLocale = '';
jest.mock('~/platform/device/locale', () => ({ getDeviceLanguageTag: () => mockDeviceLocale }));

/** A new run of the app on the same phone. */
function start(supported: string[]): typeof import('./appLocale') {
  let appLocale: any;
  jest.isolateModules(() => {
    appLocale = require('./appLocale');
  });
  // Still in time, though resolving has begun: the supported languages are read only after the
  // storage has answered.
  appLocale.languageConfig.supported_languages = supported;
  return appLocale;
}

test.each([
  ['a phone that speaks it', null, 'de-AT', ['de'], 'de'],
  ['its exact region', null, 'de-AT', ['de', 'de-AT'], 'de-AT'],
  ['the default language', null, 'en-US', ['de'], 'de'],
  ["the member's choice", 'en', 'de-AT', ['de', 'en'], 'en'],
  ['a choice that the app no longer speaks', 'en', 'de-AT', ['de'], 'de'],
])(
  'the language follows %s and is kept as plain text',
  async (_case, stored, device, supported, expected) => {
    await AsyncStorage.clear();
    if (stored) await AsyncStorage.setItem('selected_locale', stored);
    mockDeviceLocale = device;
    const { getAppLocaleSync, getDeviceLocale, getResolvedLocaleForApp } = start(supported);
    expect(getDeviceLocale()).toBe(device.replace('-', '_'));
    // The read of the storage is still pending here, so there is no language to give without
    // waiting.
    expect(getAppLocaleSync()).toBeUndefined();
    expect(await getResolvedLocaleForApp()).toBe(expected);
    expect(getAppLocaleSync()).toBe(expected);
    expect(await AsyncStorage.getItem('selected_locale')).toBe(expected);
  },
);

test('a storage that fails holds up no start, and keeps the choice that it could not give', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  await AsyncStorage.clear();
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('full'));
  expect(await start(['de', 'en']).getResolvedLocaleForApp()).toBe('de');
  await AsyncStorage.setItem('selected_locale', 'en');
  // After a failed read the run takes a fallback without storing it, so the next start finds `en`
  // again.
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('locked'));
  expect(await start(['de', 'en']).getResolvedLocaleForApp()).toBe('de');
  expect(await start(['de', 'en']).getResolvedLocaleForApp()).toBe('en');
  warn.mockRestore();
});
