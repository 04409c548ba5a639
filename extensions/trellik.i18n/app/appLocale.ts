import { client } from '~/config/client';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { getDeviceLanguageTag } from '~/platform/device/locale';
import AsyncStorage from '~/platform/device/storage';

export const languageConfig = {
  default_language: client.languages[0] as string,
  supported_languages: [...client.languages] as string[],
};

/** Holds plain text, no JSON. The language screens write it too, before they restart the app. */
const STORAGE_KEY = 'selected_locale';

let resolvedLocale: string | undefined;
let resolving: Promise<string> | undefined;

/** The phone's locale, with "_" between language and region. */
export const getDeviceLocale = (): string => getDeviceLanguageTag().replace('-', '_');

function matchDeviceLocale(): string {
  const { default_language, supported_languages } = languageConfig;
  const deviceLocale = getDeviceLocale();
  const candidates = [deviceLocale.replace('_', '-'), deviceLocale.split('_')[0]];
  return candidates.find((locale) => supported_languages.includes(locale)) ?? default_language;
}

async function resolveLocale(): Promise<string> {
  // A storage that fails holds up no start. What can't be read now may still be the member's choice.
  const stored = await AsyncStorage.getItem(STORAGE_KEY).catch((error) =>
    console.warn('The language could not be read', error),
  );
  let locale = stored;
  if (!locale || !languageConfig.supported_languages.includes(locale)) {
    locale = matchDeviceLocale();
    if (stored !== undefined) {
      await AsyncStorage.setItem(STORAGE_KEY, locale).catch((error) =>
        console.warn('The language could not be stored', error),
      );
    }
  }
  I18n.defaultLocale = languageConfig.default_language;
  resolvedLocale = locale;
  return locale;
}

/**
 * The language of this run: the member's choice if the app speaks it, else the
 * best match for the phone's. After a failure the next call tries again.
 */
export async function getResolvedLocaleForApp(): Promise<string> {
  if (resolvedLocale) {
    console.debug('use prefetched locale');
    return resolvedLocale;
  }
  resolving ??= resolveLocale().finally(() => {
    resolving = undefined;
  });
  return resolving;
}

/** The same without waiting. The first start hook and all that follows can rely on it. */
export const getAppLocaleSync = (): string | undefined => resolvedLocale;

getResolvedLocaleForApp().then(
  () => console.debug('finished resolve locale'),
  (error) => console.warn('failed to resolve locale', error),
);
