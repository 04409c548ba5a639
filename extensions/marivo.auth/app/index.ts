/*
 * Gathers what the rest of the app can import from the extension: screens and components, guards,
 * login functions, selectors, actions, the reducer and the lifecycle functions. Some names belong
 * to the platform or to other extensions and are merely passed on, such as `randomUUID`, which
 * goes out as `basicUuid`. Loading the module also has effects: once the modules it imports have
 * been evaluated, the two calls at the end register the modal screens and add the extension to the
 * start queue. Importing a single name from here is therefore enough to set both off.
 */
import { AppInitQueue } from '~/extensions/trellik.application/app/services/AppInitQueue';
import { ext } from './const';
import { registerAuthModalScreens } from './navigator';
import { logoutAction } from './services/profile';
import { de } from './translations/de';
import { en } from './translations/en';

export { API_ENDPOINT, DASHBOARD_BASE_URL } from '~/config/servers';
export { NAV_APP_SCREENS_STACK } from '~/extensions/trellik.navigation/app/const';
export { appScreens, getAppScreens } from '~/extensions/trellik.navigation/app/services/appScreens';
export { getApp } from '~/extensions/trellik.state/app/getApp';
export { randomUUID as basicUuid } from '~/platform/device/uuid';
export { LocationCustomUserField } from './components/LocationCustomUserField';
export { OnboardingOneScreen } from './components/OnboardingOneScreen';
export { OnboardingSlide } from './components/OnboardingSlide';
export { PelnaDatePicker } from './components/PelnaDatePicker';
export { ProfileImage } from './components/ProfileImage';
export { TOSModal } from './components/TOSModal';
export { withChangeProfileImage } from './components/withChangeProfileImage';
export { withDisabledBackButton } from './components/withDisabledBackButton';
export { withShowLicenseLink } from './components/withShowLicenseLink';
export { withValidateUserAttributes } from './components/withValidateUserAttributes';
export { CountryPicker } from './country/CountryPicker';
export { COUNTRIES_SETTING } from './country/countriesSetting';
export { TRANSLATION_MAPPING } from './country/countryNames';
export { getCountryCodeFromLocale, getCurrentCountry } from './country/getCurrentCountry';
export { resolveCountryInfo } from './country/resolveCountryInfo';
export { setCurrentCountry, syncCurrentCountry } from './country/syncCurrentCountry';
export { loginRequired } from './guard/loginRequired';
export { withLoginRequired } from './guard/withLoginRequired';
export { appDidFinishLaunching, appDidMount, appWillMount, appWillUnmount } from './lifecycle';
export { BaseLoginScreen } from './login/BaseLoginScreen';
export {
  loginWithConfig,
  loginWithFacebook,
  loginWithGoogle,
  loginWithOauth,
  postLoginValidation,
} from './login/login';
export {
  getLoginScreenForApp,
  setLoginScreenForApp,
  setRegisterScreenForApp,
} from './login/loginScreens';
export { middleware } from './middleware';
export { renderProvider } from './renderProvider';
export { APP_SETTINGS_SCHEMA, USER_CREDENTIALS_SCHEMA, USER_PROFILE_SCHEMA } from './schemas';
export * as screens from './screens';
export { getAnonymousUser } from './services/anonymousUser';
export {
  createAccountApiEndpoint,
  createAccountApiV2Endpoint,
  createClientApiEndpoint,
} from './services/endpoints';
export { errorMessages, errorTitles } from './services/errorTexts';
export { getCustomUserFieldByKey } from './services/getCustomUserFieldByKey';
export { invalidateResourceSchemas } from './services/invalidateResourceSchemas';
export { fetchExternalToken, fetchUserProfile } from './services/loads';
export { logoutAction, updateProfile } from './services/profile';
export { updateAnonymousUserProfile } from './services/profileMiddleware';
export { saveSession } from './services/session';
export {
  AppStartAnimation,
  getStartAnimation,
  setStartAnimation,
} from './start/AppStartAnimation';
export { setAccessToken, userProfileUpdated } from './state/actions';
export {
  LOGIN,
  LOGIN_SCREEN_SHOWN,
  LOGOUT,
  REGISTER,
  RESTORE_SESSION,
  SET_ACCESS_TOKEN,
  USER_INITIALIZED,
  USER_PROFILE_UPDATE,
  USER_PROFILE_UPDATED,
} from './state/actionTypes';
export { setCustomUserStorage } from './state/anonymousUser';
export { reducer } from './state/reducer';
export {
  getAccessToken,
  getAllowedCountries,
  getAppSettings,
  getClientId,
  getCustomUserFields,
  getExternalToken,
  getImageFromAssetsExtension,
  getLoginScreenShown,
  getOfflineModeSettings,
  getPelnaSettings,
  getUser,
  getUserGroups,
  hasVerificationField,
  isAuthenticated,
  isUserManager,
  isUserMergeable,
  isUserVerified,
  selectClientName,
} from './state/selectors';

/**
 * The same function also goes out by its own name above. It needs the separate import at the top,
 * because an `export … from` makes no name that could be used in this module.
 */
export const actions = { logoutAction };
/**
 * The keys are the codes of the languages. A further language needs its import and its key here to
 * become part of this object.
 */
export const trellik = { i18n: { translations: { de, en } } };

// Runs once, when the module is first loaded, and not at a point of the lifecycle: neither the
// store nor the app object is at hand here.
registerAuthModalScreens();
// Without an argument `ext` gives the key under which the extension's settings and its navigation
// stack are looked up elsewhere, so the queue knows it by the same name.
AppInitQueue.addExtension(ext());
