import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import { untilState } from '~/extensions/trellik.state/app/untilState';
import AsyncStorage from '~/platform/device/storage';
import { isBusy } from '~/platform/resource-store';
import { ext } from '../const';
import { LANGUAGE_CHANGED_KEY } from '../country/changeAppLocale';
import { setLoginScreenForApp } from '../login/loginScreens';
import { getAnonymousUser } from '../services/anonymousUser';
import {
  fetchCustomUserFields,
  fetchExtensionSettings,
  fetchExternalToken,
} from '../services/loads';
import { setCustomUserStorage } from '../state/anonymousUser';
import {
  getAppSettings,
  getPelnaSettings,
  getSettingsResources,
  hasExternalTokenURL,
  isAuthenticated,
} from '../state/selectors';
import { refreshAccessToken, refreshUser } from './refreshUser';

type GetState = () => object;

/** Loads the backend's settings and does at once what they ask for. */
export async function loadSettings(
  dispatch: AppDispatch,
  getState: GetState,
  usePrefetch?: boolean,
) {
  await dispatch(fetchExtensionSettings(usePrefetch));
  const auth = getPelnaSettings(getState(), 'auth') ?? {};
  if ('custom_authentication_screen' in auth) setLoginScreenForApp(ext('CustomLoginScreen'));
  if (auth.enabled_anonymous_users === true) getAnonymousUser().then(setCustomUserStorage);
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

/** A phone without stored ones: only they tell what the account of a member still lacks. */
const waitForFirstAppSettings = () =>
  untilState(
    (state) =>
      getAppSettings(state) !== undefined || !isBusy(getSettingsResources(state).appSettings),
  );

/** After a change of language the content of the old one is due for a reload. */
async function followLanguageChange(dispatch: AppDispatch) {
  if ((await AsyncStorage.getItem(LANGUAGE_CHANGED_KEY)) !== 'yes') return;
  const invalidate = getExtension('trellik.cms')?.invalidateLoadedCollections;
  if (typeof invalidate === 'function') dispatch(invalidate());
}

/** All that a start loads. A part that fails ends with its request and is asked for again later. */
export const doStartWork = (dispatch: AppDispatch, getState: GetState) =>
  Promise.allSettled([
    loadSettings(dispatch, getState, true),
    restoreMember(dispatch, getState),
    dispatch(fetchCustomUserFields(true)),
    waitForFirstAppSettings(),
    followLanguageChange(dispatch),
  ]);
