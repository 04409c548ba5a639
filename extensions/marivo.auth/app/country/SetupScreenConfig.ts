import { languageConfig } from '~/extensions/trellik.i18n/app/appLocale';
import { getStore } from '~/extensions/trellik.state/app/store';
import { type Sent, withoutNull } from '~/platform/http';
import { getSettingsResources } from '../state/selectors';
import type { SetupScreenSetting } from '../state/settings';
import { changeAppLocale } from './changeAppLocale';
import { getBundledSettings } from './getBundledSettings';

export type SetupConfig = Sent<SetupScreenSetting>;

const DEFAULTS: SetupConfig = {
  enabled: false,
  residence_country: false,
  allowed_country_codes: [],
  countries_config: {},
};

let nextConfig: SetupConfig | undefined;

function readConfig(): SetupConfig {
  if (nextConfig) {
    const config = nextConfig;
    nextConfig = undefined;
    return config;
  }
  const state = getStore()?.getState() ?? {};
  // The backend overrides the built-in settings even with null.
  const { auth } = getSettingsResources(state).extensionSettings ?? {};
  if (auth && 'setup_screen' in auth) return withoutNull(auth.setup_screen) ?? DEFAULTS;
  return getBundledSettings(state, 'auth')?.setup_screen ?? DEFAULTS;
}

const isSupported = (locale: string) => languageConfig.supported_languages.includes(locale);

/** The country setup of this client, read anew at each call. */
export const SetupScreenConfig = {
  getConfig: readConfig,
  isEnabled: () => readConfig().enabled ?? false,
  isResidenceCountry: () => readConfig().residence_country ?? false,
  getCountriesConfig: () => readConfig().countries_config ?? {},
  /** The offered countries that the app can serve in a supported language. */
  getAllowedCountryCodes: () =>
    (readConfig().allowed_country_codes ?? []).filter((code) =>
      (SetupScreenConfig.getCountriesConfig()[code]?.locales ?? []).every(isSupported),
    ),
  /** Answers the next single read with this configuration. */
  use(config: SetupConfig) {
    nextConfig = config;
    return SetupScreenConfig;
  },
};

const getLocales = (countryCode: string) =>
  SetupScreenConfig.getCountriesConfig()[countryCode]?.locales ?? [];

export const shouldChangeLocale = (countryCode: string, locale: string) =>
  !getLocales(countryCode).includes(locale);

type ChangeLocale = (locale: string) => unknown;

/**
 * Switches the app to a language of the country; `confirm` may ask the member first. False when
 * the app speaks none of them or can't store it, so that nothing will change.
 */
export async function syncLocaleWithCountry(
  countryCode: string,
  locale = '',
  confirm: ((change: ChangeLocale, locale: string) => void) | null = null,
): Promise<boolean> {
  const locales = getLocales(countryCode);
  const target = locales.includes(locale) ? locale : locales[0];
  if (!target || !isSupported(target)) {
    console.warn(`Resolved locale, ${target}, is not supported by the app`);
    return false;
  }
  if (!confirm) return changeAppLocale(target);
  confirm(changeAppLocale, target);
  return true;
}
