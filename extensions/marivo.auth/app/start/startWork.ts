import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import { inTime } from '~/platform/device/in-time';
import AsyncStorage from '~/platform/device/storage';
import { LANGUAGE_CHANGED_KEY } from '../country/changeAppLocale';
import { areAnonymousUsersEnabled, getAnonymousUser } from '../services/anonymousUser';
import {
  fetchAppSettings,
  fetchCustomUserFields,
  fetchExtensionSettings,
  fetchExternalToken,
} from '../services/loads';
import { setCustomUserStorage } from '../state/anonymousUser';
import {
  getAppSettings,
  hasCustomUserFields,
  hasExternalTokenURL,
  isAuthenticated,
} from '../state/selectors';
import { refreshAccessToken, refreshUser } from './refreshUser';

type GetState = () => object;

/** Milliseconds for which stored custom fields wait for newer ones once all else is there. */
const LONGEST_WAIT = 3000;

/** Loads the backend's settings. Without an answer those of the last run hold. */
export async function loadSettings(
  dispatch: AppDispatch,
  getState: GetState,
  usePrefetch?: boolean,
) {
  try {
    await dispatch(fetchExtensionSettings(usePrefetch));
  } finally {
    if (areAnonymousUsersEnabled(getState())) getAnonymousUser().then(setCustomUserStorage);
  }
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

/** Waited for where none are stored: only they tell what the account of a member still lacks. */
async function loadAppSettings(dispatch: AppDispatch, getState: GetState) {
  const areStored = getAppSettings(getState()) !== undefined;
  const load = dispatch(fetchAppSettings(true)).catch(() =>
    console.warn('The app settings could not be loaded'),
  );
  if (!areStored) await load;
}

/** After a change of language the content of the old one is due for a reload. */
async function followLanguageChange(dispatch: AppDispatch) {
  if ((await AsyncStorage.getItem(LANGUAGE_CHANGED_KEY)) !== 'yes') return;
  const invalidate = getExtension('trellik.cms')?.invalidateLoadedCollections;
  if (typeof invalidate === 'function') dispatch(invalidate());
}

/** All that a start loads. A part that fails ends with its request and is asked for again later. */
export async function doStartWork(dispatch: AppDispatch, getState: GetState) {
  const areFieldsStored = hasCustomUserFields(getState());
  const fields = dispatch(fetchCustomUserFields(true)).catch(() => undefined);
  await Promise.allSettled([
    loadSettings(dispatch, getState, true),
    restoreMember(dispatch, getState),
    loadAppSettings(dispatch, getState),
    followLanguageChange(dispatch),
  ]);
  await (areFieldsStored ? inTime(fields, LONGEST_WAIT).catch(() => undefined) : fields);
}
