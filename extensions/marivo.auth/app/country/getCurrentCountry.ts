import { AsyncStorageUtils } from '~/extensions/marivo.pelnova/app/services/AsyncStorageUtils';
import { getStore } from '~/extensions/trellik.state/app/store';
import { getCustomFieldValue } from '../services/getCustomFieldValue';
import { getUser } from '../state/selectors';

export interface CountryInfo {
  /** Two-letter code. */
  cca2: string;
  /** The country's name in the app's language when it was stored. */
  name: string;
}

export const CURRENT_COUNTRY_KEY = 'current_country';

export const getStoredCountry = (): CountryInfo | undefined => {
  const country = AsyncStorageUtils.getCachedItem<CountryInfo | null>(CURRENT_COUNTRY_KEY);
  return country?.cca2 ? country : undefined;
};

/** The member's country code: from the account, else from the phone, else the empty text. */
export function getCurrentCountry(): string {
  const user = getUser(getStore()?.getState() ?? {});
  const chosen = getCustomFieldValue(user, CURRENT_COUNTRY_KEY);
  if (chosen && typeof chosen === 'string') return chosen.toUpperCase();
  return user?.address?.country || getStoredCountry()?.cca2 || '';
}

/** "de-AT" gives "AT", "de" gives "DE". */
export function getCountryCodeFromLocale(locale: unknown) {
  if (typeof locale !== 'string') return '';
  const [language, country = language] = locale.split('-');
  return country.toUpperCase();
}
