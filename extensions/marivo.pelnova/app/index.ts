/*
 * Gathers what the extension offers under one import path: its lifecycle hooks, middleware, render
 * functions, screens and reducer, followed by components, services, actions and selectors for use
 * elsewhere. Some of the names are passed on from the platform and from other extensions.
 * Importing the module also has effects: the calls at the end run once, when it is first evaluated
 * and after its imports have been loaded. They get no app and so no store; set-up that depends on
 * settings belongs to the lifecycle hooks.
 */
import { setNavigationAdditions } from '~/extensions/trellik.navigation/app/services/navigationAdditions';
import { os } from '~/platform/device/system';
import { setKitDefaults } from '~/platform/kit';
import { registerModalScreens } from './registerModalScreens';
import { getMenuItem } from './services/navigation/getMenuItem';
import { useGlobalNavigationBarItems } from './services/navigation/globalNavigationBarItems';
import { de } from './translations/de';
import { en } from './translations/en';

export { appDidFinishLaunching, appDidMount, appWillMount } from './lifecycle';
export { middleware } from './middleware';
export { render, renderProvider } from './render';
export * as screens from './screens';
export { reducer } from './state/reducer';

/**
 * The shorthand keys are the language codes, so the names of the two imports matter: renaming `de`
 * or `en` here would change the key under which its texts are found. A further language needs both
 * an import and an entry in this object.
 */
export const trellik = { i18n: { translations: { de, en } } };

export { getDeviceLocale } from '~/extensions/trellik.i18n/app/appLocale';
export { getExtension, hasExtension } from '~/extensions/trellik.state/app/getExtension';
export * as Permissions from '~/platform/device/permissions';
export { delayedAlert, getTestProps, ScalableImage } from '~/platform/kit';
export { forceStateRehydration, restartApp } from '~/platform/persistence';
export { AmountPicker } from './components/AmountPicker';
export { BannerSwiper } from './components/BannerSwiper';
export { BaseImageComponent } from './components/BaseImageComponent';
export { BottomSheet } from './components/BottomSheet';
export { FileDownloadButton } from './components/FileDownloadButton';
export { FullScreenModalWrapper } from './components/FullScreenModalWrapper';
export { FullScreenSpinner } from './components/FullScreenSpinner';
export { GenericFilter } from './components/GenericFilter';
export { GenericNavigationBarItem } from './components/GenericNavigationBarItem';
export { GenericSort } from './components/GenericSort';
export { PelnaButton } from './components/PelnaButton';
export { PelnaCardSection } from './components/PelnaCardSection';
export { PelnaCheckBox } from './components/PelnaCheckBox';
export { PelnaHtml } from './components/PelnaHtml';
export { PelnaIcon } from './components/PelnaIcon';
export { PelnaIntroSlider } from './components/PelnaIntroSlider';
export { SortButton } from './components/SortButton';
export { TermsComponent } from './components/TermsComponent';
export { FILTER_OFF_ICON, FILTER_ON_ICON, QR_CODE_ICON, QR_CODE_SCAN_ICON } from './icons';
export { AsyncStorageUtils } from './services/AsyncStorageUtils';
export { copyToClipboard } from './services/copyToClipboard';
export {
  getBasicDeviceInfo,
  getDeviceBuildNumber,
  getDeviceInfo,
} from './services/device/getDeviceInfo';
export { getDateFormat, setDateFormat } from './services/format/dateFormat';
export { formatNumberWithLocale } from './services/format/formatNumberWithLocale';
export { getFormattedAddress } from './services/format/getFormattedAddress';
export { getQueryParams, isNonEmptyString, parseTemplate } from './services/format/text';
export { registerGlobalModalComponents } from './services/globalModals';
export { getDeepLinkAction } from './services/links/getDeepLinkAction';
export { navigateToShortcut } from './services/links/navigateToShortcut';
export {
  navigateToAccountEditScreen,
  resolveDeepLinkNavigation,
} from './services/links/resolveDeepLinkNavigation';
export {
  addQueryParam,
  addTokenPlaceholder,
  addTokenPlaceholderOnWhiteListMatch,
  navigateToWebviewScreen,
  resolveUrlPlaceholders,
  WEBVIEW_TOKEN_PASS_QUERY_PLACEHOLDER,
} from './services/links/webViewUrls';
export { globalNavigationBarItems } from './services/navigation/globalNavigationBarItems';
export { getShortcutForScreen, hasScreen, isScreenActive } from './services/navigation/screens';
export { oneGroupedBy } from './services/oneGroupedBy';
export {
  dispatchRewardViewEvent,
  enableDataCollection,
  logFirebaseAnalytics,
} from './services/optionalAnalytics';
export { printChangedProps } from './services/printChangedProps';
export { downloadFileFromUrl } from './services/requests/downloadFileFromUrl';
export { sendVerificationEmail, verifyEmailAddress } from './services/requests/emailVerification';
export { getErrorMessage, getErrorTitle } from './services/requests/errorTexts';
export {
  fetchWithRetry,
  isCollectionValid,
  isSuccessful,
  resolveResponse,
} from './services/requests/responses';
export { showAlertWithTime } from './services/showAlertWithTime';
export { delay, executeOnce } from './services/timing';
export {
  finishSpan,
  finishTransaction,
  getSpan,
  getTransaction,
  startSpan,
  startTransaction,
} from './services/tracing';
export {
  fetchNetInfoStatus,
  invalidateCongratsModal,
  modalQueueAdd,
  modalQueueDisable,
  modalQueueEnable,
  OFFLINE_MODE,
  OPEN_CONGRATS_MODAL,
  offlineModeAlert,
  openCongratsModal,
  setNetInfoStatus,
} from './state/actions';
export {
  getCongratsModalData,
  getIsInternetAvailable,
  getNetInfoStatus,
} from './state/selectors';

// On iOS the scroll indicator of a list can turn up away from the edge of the screen; an inset of
// 1 on the right is the usual remedy in React Native. The property exists for iOS only, hence the
// check. This default depends on nothing but the platform, so it can be set while the module
// loads, whereas the font scaling default has to wait for the settings in the store.
if (os() === 'ios') setKitDefaults({ scrollIndicatorInsets: { right: 1 } });
// Called for its effect at load, so merely importing anything from this index triggers it. Moving
// the call into a component would repeat it with each mount.
registerModalScreens();
// The navigation extension is handed these functions instead of importing them from here. Both are
// passed on without being called. The second is a React hook, so whoever receives it must call it
// while a component renders, and in the same order on each render; the `use` at the start of the
// property name keeps that visible.
setNavigationAdditions({ getMenuItem, useHeaderItems: useGlobalNavigationBarItems });
