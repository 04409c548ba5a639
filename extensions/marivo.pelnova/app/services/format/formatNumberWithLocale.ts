/*
 * Writes a number with the signs of the member's country. It returns plain digits when the setting
 * is off or there is nothing to group, leaves the work to toLocaleString outside iOS, and on iOS
 * builds the text from the delimiters in the country's entry.
 */
import { COUNTRIES_SETTING } from '~/extensions/marivo.auth/app/country/countriesSetting';
import {
  getCountryCodeFromLocale,
  getCurrentCountry,
} from '~/extensions/marivo.auth/app/country/getCurrentCountry';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { getSelectedLocale } from '~/extensions/trellik.i18n/app/state/selectors';
import { getStore } from '~/extensions/trellik.state/app/store';
import { os } from '~/platform/device/system';

interface NumberOptions {
  showDecimalPart?: boolean;
  isCurrencyFormat?: boolean;
}

/** The number as the member's country writes it. */
export function formatNumberWithLocale(
  number = 0,
  { showDecimalPart = false, isCurrencyFormat = false }: NumberOptions = {},
): string {
  // Text that is no number counts as 0, while "12" becomes 12.
  const value = Number.isNaN(Number(number)) ? 0 : Number(number);
  const state = getStore()?.getState();
  // Only an explicit false switches the formatting off; a missing setting leaves it on.
  if (getPelnaSettings(state, 'application')?.number_locale_formatting === false) {
    return String(value);
  }

  // Nothing to group. The first use of a country's number rules takes longer than a whole screen.
  const isShort = Number.isInteger(value) && Math.abs(value) < 1000;
  // 999 ends here, while 1000 and 12.5 go on to the country's rules.
  if (isShort && !showDecimalPart && !isCurrencyFormat) return String(value);

  const locale = getSelectedLocale(state) || 'de';
  const country =
    COUNTRIES_SETTING.find(getCurrentCountry()) ??
    COUNTRIES_SETTING.getCountry(getCountryCodeFromLocale(locale));

  if (os() !== 'ios') {
    return value.toLocaleString(country.locale || locale, {
      ...(showDecimalPart && { minimumFractionDigits: 2 }),
      ...(isCurrencyFormat && { style: 'currency', currency: country.currency }),
    });
  }
  const [whole, decimals] = value.toFixed(2).split('.');
  // Puts the delimiter before each group of three digits from the right: 1234567 becomes 1.234.567
  // with a dot. The \B keeps it from standing before the first digit, as in .123.456.
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, country.thousandsDelimiter);
  const text = showDecimalPart ? `${grouped}${country.decimalDelimeter}${decimals}` : grouped;
  return isCurrencyFormat ? country.toCurrencyFormat(text) : text;
}
