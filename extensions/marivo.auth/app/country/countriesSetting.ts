/**
 * Holds how numbers and amounts are written in several countries, and looks an entry up by its
 * code in any letter case. One lookup falls back to Germany, the other gives undefined for an
 * unknown code.
 */
interface CountrySetting {
  decimalDelimeter: string;
  thousandsDelimiter: string;
  currency: string;
  currencySymbol: string;
  locale: string;
  /** Places the currency symbol beside an amount that is already formatted. */
  toCurrencyFormat(amount: string): string;
}

/**
 * The delimiters default to a comma for decimals and a point for thousands, so only entries that
 * differ pass their own pair.
 */
const setting = (
  locale: string,
  currency: string,
  currencySymbol: string,
  toCurrencyFormat: (amount: string) => string,
  [decimalDelimeter, thousandsDelimiter] = [',', '.'],
): CountrySetting => ({
  decimalDelimeter,
  thousandsDelimiter,
  currency,
  currencySymbol,
  locale,
  toCurrencyFormat,
});

const COUNTRIES: Readonly<Record<string, CountrySetting>> = Object.freeze({
  DE: setting('de', 'EUR', '€', (amount) => `${amount} €`),
  AT: setting('de-AT', 'EUR', '€', (amount) => `€ ${amount}`),
  ES: setting('es', 'EUR', '€', (amount) => `${amount} €`),
  CH: setting('de-CH', 'CHF', 'CHF', (amount) => `CHF ${amount}`, ['.', ',']),
  HR: setting('hr', 'EUR', 'EUR', (amount) => `${amount} EUR`),
  SI: setting('si', 'EUR', '€', (amount) => `€${amount}`, ['.', ',']),
  HU: setting('hu', 'HUF', 'Ft', (amount) => `${amount} Ft`),
});

/** Number and currency forms by country code. */
export const COUNTRIES_SETTING = Object.freeze({
  ...COUNTRIES,
  // Accepts anything: "at" gives the AT entry, while null, a number or an unknown code gives DE.
  getCountry: (code: unknown): CountrySetting =>
    (typeof code === 'string' && COUNTRIES[code.toUpperCase()]) || COUNTRIES.DE,
  find: (code: string): CountrySetting | undefined => COUNTRIES[code.toUpperCase()],
});
