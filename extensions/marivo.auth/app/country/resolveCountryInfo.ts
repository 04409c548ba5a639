import countries from 'i18n-iso-countries';
import de from 'i18n-iso-countries/langs/de.json';
import en from 'i18n-iso-countries/langs/en.json';
import es from 'i18n-iso-countries/langs/es.json';
import fr from 'i18n-iso-countries/langs/fr.json';
import hr from 'i18n-iso-countries/langs/hr.json';
import it from 'i18n-iso-countries/langs/it.json';
import nl from 'i18n-iso-countries/langs/nl.json';
import pt from 'i18n-iso-countries/langs/pt.json';
import { getSelectedLocale } from '~/extensions/trellik.i18n/app/state/selectors';
import { getStore } from '~/extensions/trellik.state/app/store';
import { getUser } from '../state/selectors';
import type { CountryInfo } from './getCurrentCountry';

[de, en, es, fr, hr, it, nl, pt].forEach(countries.registerLocale);

/** The language of the country names, by app locale or country code in upper case. */
export const TRANSLATION_MAPPING: Readonly<Record<string, string>> = Object.freeze({
  CS: 'common',
  DE: 'deu',
  AT: 'deu',
  'DE-AT': 'deu',
  'DE-CH': 'deu',
  'IT-CH': 'ita',
  'FR-CH': 'fra',
  CH: 'deu',
  HR: 'hrv',
  HU: 'common',
  EN: 'common',
  ES: 'spa',
  FR: 'fra',
  IT: 'ita',
  NL: 'nld',
  PL: 'common',
  PT: 'por',
  SI: 'common',
  TR: 'common',
});

const LANGUAGES: Record<string, string> = {
  common: 'en',
  deu: 'de',
  fra: 'fr',
  hrv: 'hr',
  ita: 'it',
  nld: 'nl',
  por: 'pt',
  spa: 'es',
};

const getTranslation = () => {
  const locale = getSelectedLocale(getStore()?.getState() ?? {}) || 'de';
  return LANGUAGES[TRANSLATION_MAPPING[locale.toUpperCase()]] ?? LANGUAGES.common;
};

export const getCountryName = (code: string): string | undefined =>
  countries.getName(code.toUpperCase(), getTranslation());

/** All countries with their names in the app's language, by name. */
export function getCountries(): CountryInfo[] {
  const language = getTranslation();
  return Object.entries(countries.getNames(language))
    .map(([cca2, name]) => ({ cca2, name }))
    .sort((a, b) => a.name.localeCompare(b.name, language));
}

export async function resolveCountryInfo(code: string | null = null): Promise<CountryInfo | null> {
  const cca2 = code ?? getUser(getStore()?.getState() ?? {})?.address?.country ?? '';
  const name = cca2 && getCountryName(cca2);
  return name ? { cca2, name } : null;
}
