/*
 * Settles a difference between the app's locale and the account's. Either the member chooses in an
 * alert, or the app's locale is sent to the account without a question. Choosing the account's
 * language stores it on the phone and restarts the app, while declining sends the app's locale to
 * the account.
 */
import { restartApp } from '~/extensions/trellik.application/app/state/actions';
import { languageConfig } from '~/extensions/trellik.i18n/app/appLocale';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { getSelectedLocale } from '~/extensions/trellik.i18n/app/state/selectors';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { getStore } from '~/extensions/trellik.state/app/store';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import { otpApi } from '../login/otp/otpApi';
import { getPelnaSettings } from '../state/selectors';
import type { UserRecord } from '../state/types';
import { storeLocale } from './changeAppLocale';

const getLanguageName = (locale: string) =>
  I18n.t(ext(`selectLanguageScreen.${locale}`), { defaultValue: '' });

function askForLanguage(dispatch: AppDispatch, appLocale: string, userLocale: string) {
  const names = {
    appLanguage: getLanguageName(appLocale),
    userLanguage: getLanguageName(userLocale),
  };
  const text = (key: string) => I18n.t(ext(`languageAlert.${key}`), names);
  const takeUserLanguage = async () => {
    try {
      // The restart waits for the stored locale. If storing fails, the app goes on in its present
      // language.
      await storeLocale(userLocale);
      dispatch(restartApp());
    } catch (error) {
      console.warn('The language could not be stored', error);
    }
  };
  Alert.alert(text('title'), text('message'), [
    { text: text('confirmText'), onPress: takeUserLanguage },
    { text: text('cancelText'), onPress: () => otpApi.updateLocale(appLocale) },
  ]);
}

/** Brings the language of the app and of the account together. */
export async function updateUserLocale(
  dispatch: AppDispatch,
  user: Partial<UserRecord> | undefined,
  appLocale?: string,
  ask = true,
) {
  const state = getStore()?.getState();
  const locale = appLocale || getSelectedLocale(state) || '';
  const userLocale = user?.locale ?? '';
  if (locale === userLocale) return;
  // With the app in "de" and the account in "fr", the alert needs "fr" among the supported
  // languages and the setting switched on; otherwise "de" overwrites the account's "fr".
  const isOffered =
    ask &&
    languageConfig.supported_languages.includes(userLocale) &&
    getPelnaSettings(state, 'auth')?.check_for_different_server_language_enabled === true;
  // The alert isn't waited for, so the promise resolves before the member has answered.
  if (isOffered) askForLanguage(dispatch, locale, userLocale);
  else await otpApi.updateLocale(locale);
}
