import { getSelectedLocale } from '~/extensions/trellik.i18n/app/state/selectors';
import { getStore } from '~/extensions/trellik.state/app/store';
import { getUser } from '../state/selectors';
import { getCountryName } from './countryNames';
import type { CountryInfo } from './getCurrentCountry';

/** A country, or that of the member's address, with its name in the app's language. */
export async function resolveCountryInfo(code: string | null = null): Promise<CountryInfo | null> {
  const state = getStore()?.getState() ?? {};
  const cca2 = code ?? getUser(state)?.address?.country ?? '';
  const name = cca2 && getCountryName(cca2, getSelectedLocale(state) || 'de');
  return name ? { cca2, name } : null;
}
