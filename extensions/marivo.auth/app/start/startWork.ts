import { getExtension } from '~/extensions/marivo.pelnova/app/services/getExtension';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import AsyncStorage from '~/platform/device/storage';
import { ext } from '../const';
import { setLoginScreenForApp } from '../login/loginScreens';
import { getAnonymousUser } from '../services/getAnonymousUser';
import {
  fetchCustomUserFields,
  fetchExtensionSettings,
  fetchExternalToken,
} from '../services/loads';
import { setCustomUserStorage } from '../state/anonymousUser';
import { getPelnaSettings, hasExternalTokenURL, isAuthenticated } from '../state/selectors';
import { refreshAccessToken, refreshUser } from './refreshUser';

type GetState = () => object;

export const LANGUAGE_CHANGED_KEY = 'language_changed';

/** Never settles when the settings fail: without them the app can't open its screens rightly. */
function loadSettings(dispatch: AppDispatch, getState: GetState) {
  return new Promise<void>((resolve) => {
    dispatch(fetchExtensionSettings(true)).then(
      () => {
        const auth = getPelnaSettings(getState(), 'auth') ?? {};
        if ('custom_authentication_screen' in auth) setLoginScreenForApp(ext('CustomLoginScreen'));
        if (auth.enabled_anonymous_users === true) getAnonymousUser().then(setCustomUserStorage);
        resolve();
      },
      () => console.warn('The settings could not be loaded'),
    );
  });
}

async function restoreMember(dispatch: AppDispatch, getState: GetState) {
  try {
    await refreshAccessToken(dispatch);
    await refreshUser(dispatch, getState);
  } catch {
    // Nobody is logged in, or the member's data is missing: the app opens all the same.
  }
  if (hasExternalTokenURL(getState()) && isAuthenticated(getState())) {
    dispatch(fetchExternalToken()).catch(() => undefined);
  }
}

/** After a change of language the content of the old one is due for a reload. */
async function followLanguageChange(dispatch: AppDispatch) {
  if ((await AsyncStorage.getItem(LANGUAGE_CHANGED_KEY)) !== 'yes') return;
  const invalidate = getExtension('trellik.cms')?.invalidateLoadedCollections;
  if (typeof invalidate === 'function') dispatch(invalidate());
}

/** All that a start loads; fails with the first part that fails. */
export const doStartWork = (dispatch: AppDispatch, getState: GetState) =>
  Promise.all([
    loadSettings(dispatch, getState),
    restoreMember(dispatch, getState),
    dispatch(fetchCustomUserFields()),
    followLanguageChange(dispatch),
  ]);
