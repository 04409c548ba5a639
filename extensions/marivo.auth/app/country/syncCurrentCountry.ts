/*
 * Replaces the country stored on the phone when the current code differs from it and the setup
 * settings allow that code, then lets the app's locale follow. The alert's button runs the change
 * handed over by `syncLocaleWithCountry`.
 */
import { AsyncStorageUtils } from '~/extensions/marivo.pelnova/app/services/AsyncStorageUtils';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import type { UserRecord } from '../state/types';
import {
  type CountryInfo,
  CURRENT_COUNTRY_KEY,
  getCurrentCountry,
  getStoredCountry,
} from './getCurrentCountry';
import { resolveCountryInfo } from './resolveCountryInfo';
import { SetupScreenConfig, syncLocaleWithCountry } from './SetupScreenConfig';

export const setCurrentCountry = (country: CountryInfo) =>
  AsyncStorageUtils.setItem(CURRENT_COUNTRY_KEY, country);

/** Brings the phone's country in line with the account. */
export async function syncCurrentCountry(user?: Partial<UserRecord>) {
  const code = getCurrentCountry();
  // An account without a country yields the stored code itself, which counts as nothing new. With
  // DE stored, AT goes on only if AT is allowed.
  const isNew =
    SetupScreenConfig.isEnabled() &&
    code.length === 2 &&
    code !== getStoredCountry()?.cca2 &&
    SetupScreenConfig.getAllowedCountryCodes().includes(code);
  const country = isNew ? await resolveCountryInfo(code) : null;
  if (!country) return;
  await setCurrentCountry(country);
  // Comes after storing: if that fails, the locale stays untouched.
  syncLocaleWithCountry(code, user?.locale, (change, locale) => {
    Alert.alert(
      I18n.t(ext('setupScreen.restartTitle')),
      I18n.t(ext('setupScreen.restartMessage'), { country: country.name }),
      [{ text: I18n.t(ext('setupScreen.restartConfirmText')), onPress: () => change(locale) }],
    );
  });
}
