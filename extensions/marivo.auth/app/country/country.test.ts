/*
 * Checks which country the app settles on, which countries the setup offers and which language a
 * country switches the app to. The cases build on one backend setup and an app that speaks two
 * languages, and each creates the store it needs before calling the code under test.
 */
import {
  createAppStore,
  type Situation,
} from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import { AsyncStorageUtils } from '~/extensions/marivo.pelnova/app/services/AsyncStorageUtils';
import { languageConfig } from '~/extensions/trellik.i18n/app/appLocale';
import * as locales from './changeAppLocale';
import { getCurrentCountry } from './getCurrentCountry';
import { SetupScreenConfig, shouldChangeLocale, syncLocaleWithCountry } from './SetupScreenConfig';

/**
 * CH is offered without an entry in `countries_config`, and SI names a language the app lacks.
 */
const setup = {
  enabled: true,
  allowed_country_codes: ['AT', 'SI', 'CH'],
  countries_config: { AT: { locales: ['de', 'de-AT'] }, SI: { locales: ['sl'] } },
};
/**
 * A situation with its own `settings` replaces the whole default, not parts of it.
 */
const start = (situation: Situation = {}) =>
  createAppStore({ settings: { auth: { setup_screen: setup } }, ...situation });

beforeEach(() => {
  jest.replaceProperty(languageConfig, 'supported_languages', ['de', 'de-AT']);
  jest.spyOn(console, 'warn').mockReturnValue(undefined);
});
afterEach(() => jest.restoreAllMocks());

test.each<[string, Situation['user'], string]>([
  ['the chosen one', { custom_fields: [{ key: 'current_country', value: 'at' }] }, 'AT'],
  [
    'that of the address, when the choice is no text',
    { custom_fields: [{ key: 'current_country', value: 7 }], address: { country: 'SI' } },
    'SI',
  ],
  ["the phone's, when the account has none", {}, 'CH'],
  ["the phone's, for a guest", undefined, 'CH'],
])('the country is %s', (_case, user, expected) => {
  // The phone's country is CH in each case, so any other result must come from the account.
  jest.spyOn(AsyncStorageUtils, 'getCachedItem').mockReturnValue({ cca2: 'CH', name: 'Schweiz' });
  start({ user });
  expect(getCurrentCountry()).toBe(expected);
});

test('only countries whose languages the app speaks are on offer', () => {
  start();
  // SI drops out over "sl"; CH stays, because a country without locales has none that could fail.
  expect(SetupScreenConfig.getAllowedCountryCodes()).toEqual(['AT', 'CH']);
});

test('an empty setting of the backend hides the built-in one', () => {
  const configuration = {
    customExtensionSettings: JSON.stringify({ auth: { setup_screen: setup } }),
  };
  start({ settings: { auth: {} }, configuration });
  expect(SetupScreenConfig.isEnabled()).toBe(true);
  // A missing key lets the built-in setup through, an explicit null does not.
  start({ settings: { auth: { setup_screen: null } }, configuration });
  expect(SetupScreenConfig.isEnabled()).toBe(false);
});

test.each([
  ['AT', 'de-AT', 'de-AT'],
  ['AT', 'en', 'de'],
  ['SI', 'sl', undefined],
  ['CH', 'de', undefined],
])('%s with the account in "%s" switches the app to %s', async (country, locale, expected) => {
  // Mocked so that nothing is stored or restarted. AT with "en" falls to "de", its first entry,
  // while SI and CH end before this call.
  const change = jest.spyOn(locales, 'changeAppLocale').mockResolvedValue(true);
  start();
  expect(await syncLocaleWithCountry(country, locale)).toBe(expected !== undefined);
  expect(change.mock.calls).toEqual(expected ? [[expected]] : []);
  expect(shouldChangeLocale(country, 'en')).toBe(true);
});
