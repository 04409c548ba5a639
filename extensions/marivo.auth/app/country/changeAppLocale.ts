import { restartApp } from '~/extensions/trellik.application/app/state/actions';
import { getStore } from '~/extensions/trellik.state/app/store';
import AsyncStorage from '~/platform/device/storage';

/** "yes" until the first start in the new language has run. */
export const LANGUAGE_CHANGED_KEY = 'language_changed';

/** What the next start reads: its language, and that content in the old one is stale. */
export const storeLocale = (locale: string) =>
  AsyncStorage.multiSet([
    ['selected_locale', locale],
    [LANGUAGE_CHANGED_KEY, 'yes'],
  ]);

/** Gives whether the app restarts: one that can't store the language would only come back to this. */
export async function changeAppLocale(locale: string): Promise<boolean> {
  try {
    await storeLocale(locale);
  } catch (error) {
    console.warn('The language could not be stored', error);
    return false;
  }
  getStore()?.dispatch(restartApp());
  return true;
}
