import countries from 'i18n-iso-countries';
import de from 'i18n-iso-countries/langs/de.json';
import en from 'i18n-iso-countries/langs/en.json';
import es from 'i18n-iso-countries/langs/es.json';
import fr from 'i18n-iso-countries/langs/fr.json';
import hr from 'i18n-iso-countries/langs/hr.json';
import it from 'i18n-iso-countries/langs/it.json';
import nl from 'i18n-iso-countries/langs/nl.json';
import pt from 'i18n-iso-countries/langs/pt.json';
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

const getLanguage = (locale: string) =>
  LANGUAGES[TRANSLATION_MAPPING[locale.toUpperCase()]] ?? LANGUAGES.common;

export const getCountryName = (code: string, locale: string): string | undefined =>
  countries.getName(code.toUpperCase(), getLanguage(locale));

/** The countries of these codes, else all, by their names in the language of a locale. */
export function getCountries(locale: string, codes: readonly string[] = []): CountryInfo[] {
  const language = getLanguage(locale);
  // Made once: phones take long for every `localeCompare` with a language.
  const { compare } = new Intl.Collator(language);
  return Object.entries(countries.getNames(language))
    .filter(([cca2]) => codes.length === 0 || codes.includes(cca2))
    .map(([cca2, name]) => ({ cca2, name }))
    .sort((a, b) => compare(a.name, b.name));
}

const FIRST_LETTER_SIGN = 0x1f1e6;

/** The flag as text: two signs that stand for the letters of the code. */
export const getCountryFlag = (code: string) =>
  String.fromCodePoint(
    ...[...code.toUpperCase()].map((letter) => FIRST_LETTER_SIGN + letter.charCodeAt(0) - 65),
  );
